/** Round lines 2 wide on a grid of 24, in the colour of the text around them. */
export const lineIcons = {
  ic_attention:
    '<circle cx="12" cy="12" r="8.5"/><path d="M12 7.5v5"/><circle cx="12" cy="16" r="1.3" fill="currentColor" stroke="none"/>',
  ic_facebook:
    '<rect x="3.5" y="3.5" width="17" height="17" rx="4"/><path d="M15.5 8h-1a2 2 0 0 0-2 2v10.5M9.5 13h5.5"/>',
  ic_instagram:
    '<rect x="3.5" y="3.5" width="17" height="17" rx="5"/><circle cx="12" cy="12" r="3.8"/><circle cx="16.7" cy="7.3" r="1.1" fill="currentColor" stroke="none"/>',
  ic_medium: '<rect x="3.5" y="3.5" width="17" height="17" rx="4"/><path d="M8 15.5V8.5l4 5 4-5v7"/>',
  ic_twitter:
    '<path d="M20.5 6.5c-.8.5-1.6.8-2.5 1a3.7 3.7 0 0 0-6.3 3.2C8.5 10.5 5.8 9 4 6.8c-1 2-.5 4.2 1.2 5.4-.6 0-1.2-.2-1.7-.5.1 2 1.5 3.3 3 3.7-.5.2-1.1.2-1.6.1.5 1.3 1.7 2.2 3.2 2.3A8 8 0 0 1 3.5 19c6.5 3.4 15-.3 15-9.3.8-.6 1.5-1.8 2-3.2z"/>',
  ic_youtube:
    '<rect x="2.8" y="5.5" width="18.4" height="13" rx="4"/><path d="M10.3 9.3v5.4l4.6-2.7z" fill="currentColor"/>',
  ic_about:
    '<circle cx="12" cy="12" r="8.5"/><path d="M12 11.5v4.7"/><circle cx="12" cy="8" r="1.3" fill="currentColor" stroke="none"/>',
  ic_add: '<path d="M12 5v14M5 12h14"/>',
  ic_alarm:
    '<path d="M13.86,19.95 A7.2 7.2 0 1 1 18.95,14.86"/><circle cx="17.09" cy="18.09" r="1.5" fill="currentColor" stroke="none"/><path d="M3.6 7.2 6.9 4.2M20.4 7.2 17.1 4.2"/><path d="M12 9.2V13l2.6 1.6"/>',
  ic_alarm_off:
    '<circle cx="12" cy="13" r="7.2"/><path d="M3.6 7.2 6.9 4.2M20.4 7.2 17.1 4.2"/><path d="M9.5 10.5l5 5M14.5 10.5l-5 5"/>',
  ic_alarm_on:
    '<circle cx="12" cy="13" r="7.2"/><path d="M3.6 7.2 6.9 4.2M20.4 7.2 17.1 4.2"/><path d="M8.9 13.2l2.2 2.2 4.1-4.3"/>',
  ic_arrow_back: '<path d="M20 12H4.8M11 5.5 4.5 12l6.5 6.5"/>',
  ic_arrow_down: '<path d="M12 4.5V19M5.5 12.5 12 19l6.5-6.5"/>',
  ic_arrow_up: '<path d="M12 19.5V5M5.5 11.5 12 5l6.5 6.5"/>',
  ic_buddy_alarm_small:
    '<circle cx="15.6" cy="7.2" r="3.13"/><path d="M9.9 18.42a5.7 5.7 0 0 1 11.41 0"/><circle cx="5.4" cy="7" r="3.6" stroke-width="1.7"/><path d="M5.4 5.2V7l1.1.7" stroke-width="1.5"/><circle cx="5.4" cy="13.4" r="0.9" fill="currentColor" stroke="none"/><circle cx="6.2" cy="16.6" r="1.2" fill="currentColor" stroke="none"/>',
  ic_category_view:
    '<rect x="4" y="4" width="6.6" height="6.6" rx="2"/><rect x="13.4" y="4" width="6.6" height="6.6" rx="2"/><rect x="4" y="13.4" width="6.6" height="6.6" rx="2"/><circle cx="16.7" cy="16.7" r="3.3" fill="currentColor" stroke="none"/>',
  ic_chat:
    '<path d="M12 4.5c-5 0-8.5 3-8.5 7 0 2.1 1 3.9 2.6 5.2L5.5 20.5l4.2-2.2c.7.1 1.5.2 2.3.2 5 0 8.5-3 8.5-7s-3.5-7-8.5-7z"/><circle cx="8.5" cy="11.5" r="1.2" fill="currentColor" stroke="none"/><circle cx="12" cy="11.5" r="1.2" fill="currentColor" stroke="none"/><circle cx="15.5" cy="11.5" r="1.2" fill="currentColor" stroke="none"/>',
  ic_check_circle: '<circle cx="12" cy="12" r="8.5"/><path d="M8.2 12.3l2.7 2.7 5-5.3"/>',
  ic_checklist: '<path d="M3.5 7l1.8 1.8L8.5 5.2M3.5 16.5l1.8 1.8 3.2-3.6M12 7.2h8.5M12 16.7h8.5"/>',
  ic_chevron: '<path d="M9.5 5.5 16 12l-6.5 6.5"/>',
  ic_chevron_down: '<path d="M5.5 9.5 12 16l6.5-6.5"/>',
  ic_chevron_left: '<path d="M14.5 5.5 8 12l6.5 6.5"/>',
  ic_close: '<path d="M6.5 6.5l11 11M17.5 6.5l-11 11"/>',
  ic_cross_circle: '<circle cx="12" cy="12" r="8.5"/><path d="M9 9l6 6M15 9l-6 6"/>',
  ic_date:
    '<path d="M4 9.5h16M8 3v3.5M16 3v3.5"/><rect x="4" y="5" width="16" height="15.5" rx="3.5"/><circle cx="15.5" cy="15.8" r="1.7" fill="currentColor" stroke="none"/>',
  ic_delete_tall: '<path d="M5 6.5h14M9.5 6.5V4h5v2.5M7 6.5l.7 14h8.6l.7-14M10.6 10.5v6M13.4 10.5v6"/>',
  ic_details:
    '<path d="M9 6.5h11M9 12h11M9 17.5h7"/><circle cx="4.7" cy="6.5" r="1.4" fill="currentColor" stroke="none"/><circle cx="4.7" cy="12" r="1.4" fill="currentColor" stroke="none"/><circle cx="4.7" cy="17.5" r="1.4" fill="currentColor" stroke="none"/>',
  ic_done: '<path d="M4.5 12.8l4.8 4.7L19.5 7" stroke-width="2.4"/>',
  ic_feedback: '<path d="M4 19.5 5.2 15 15.5 4.7a2.1 2.1 0 0 1 3 0l.8.8a2.1 2.1 0 0 1 0 3L9 18.8zM13 7.2l3.8 3.8"/>',
  ic_find: '<circle cx="10.5" cy="10.5" r="6.5"/><path d="M15.4 15.4 20.5 20.5"/>',
  ic_group:
    '<circle cx="9" cy="8.2" r="3.2"/><path d="M3.17 19.67a5.83 5.83 0 0 1 11.66 0"/><path d="M15.8 5.2a3.2 3.2 0 0 1 0 6M18 14.2a5.8 5.8 0 0 1 3.3 5.2"/>',
  ic_group_alarm_small:
    '<circle cx="7" cy="7.2" r="2.7"/><circle cx="17" cy="7.2" r="2.7"/><path d="M2.3 17.3a4.9 4.9 0 0 1 5.7-4.8M21.7 17.3a4.9 4.9 0 0 0-5.7-4.8"/><circle cx="12" cy="17" r="4.3" stroke-width="1.7"/><path d="M12 14.8V17l1.4.9" stroke-width="1.5"/>',
  ic_instant_alarm:
    '<path d="M14.77,19.93 A8.4 8.4 0 1 1 19.93,14.77"/><circle cx="17.94" cy="17.94" r="1.5" fill="currentColor" stroke="none"/><path d="M12.9 7.2 9.3 12.6h4.8l-2.6 4.3"/>',
  ic_language:
    '<path d="M3.5 6h10M8.5 3.5V6M11.5 6c-1 4-3.8 7-7.5 8.5M6 9.5c1 2 2.8 3.7 5 4.7M11.5 20.5l4.2-10 4.3 10M13 17.3h5.5"/>',
  ic_more_vert:
    '<circle cx="12" cy="5" r="1.8" fill="currentColor" stroke="none"/><circle cx="12" cy="12" r="1.8" fill="currentColor" stroke="none"/><circle cx="12" cy="19" r="1.8" fill="currentColor" stroke="none"/>',
  ic_music: '<path d="M9 17V5.5l10-2V15"/><circle cx="6.5" cy="17" r="2.5"/><circle cx="16.5" cy="15" r="2.5"/>',
  ic_nc_chat:
    '<path d="M4 6.5a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2V14a2 2 0 0 1-2 2h-7l-4.5 4v-4H6a2 2 0 0 1-2-2z"/><path d="M8 8.8h8M8 12h4.5"/>',
  ic_nc_pending_alarms:
    '<circle cx="12" cy="13" r="7.2"/><path d="M3.6 7.2 6.9 4.2M20.4 7.2 17.1 4.2"/><path d="M10.2 11.3a1.9 1.9 0 1 1 2.7 1.8c-.6.3-.9.7-.9 1.2" stroke-width="1.8"/><circle cx="12" cy="16.7" r="1.1" fill="currentColor" stroke="none"/>',
  ic_nc_system_notifications:
    '<path d="M4 10v4h3l8.5 4.5v-13L7 10zM18.5 9.5a3.5 3.5 0 0 1 0 5M7.5 14.5l1.2 5h2.3l-1-3.8"/>',
  ic_new: '<path d="M12 4.5v15M4.5 12h15" stroke-width="2.6"/>',
  ic_notes:
    '<path d="M5 6.5h14M5 11.5h14M5 16.5h7"/><circle cx="17.5" cy="16.5" r="1.5" fill="currentColor" stroke="none"/>',
  ic_notification:
    '<path d="M6 16.5V11a6 6 0 0 1 12 0v5.5l1.5 1.5h-15z"/><path d="M10.3 21h3.4"/><circle cx="12" cy="3.4" r="1.3" fill="currentColor" stroke="none"/>',
  ic_pause: '<path d="M8.5 6v12M15.5 6v12" stroke-width="3"/>',
  ic_person: '<circle cx="12" cy="7.8" r="3.4"/><path d="M5.8 20a6.2 6.2 0 0 1 12.4 0"/>',
  ic_personal_alarm_small:
    '<circle cx="9.5" cy="7.2" r="3.1"/><path d="M3.8 18.4a5.7 5.7 0 0 1 8-5.2"/><circle cx="18" cy="17.2" r="4.3" fill="none" stroke-width="1.7"/><path d="M18 15v2.2l1.4.9" stroke-width="1.5"/>',
  ic_photo_camera:
    '<path d="M4 9.5a2 2 0 0 1 2-2h2.2L9.7 5h4.6l1.5 2.5H18a2 2 0 0 1 2 2V17a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2z"/><circle cx="12" cy="13" r="3.3"/>',
  ic_play: '<path d="M8 5.5v13l10.5-6.5z" fill="currentColor"/>',
  ic_pre_reminder:
    '<path d="M11 16.2v-4.4a4.7 4.7 0 0 1 9.4 0v4.4l1.2 1.3H9.8z"/><path d="M14.3 20.5h2.8"/><circle cx="2.6" cy="12.5" r="1.1" fill="currentColor" stroke="none"/><circle cx="6.6" cy="12.5" r="1.5" fill="currentColor" stroke="none"/>',
  ic_question:
    '<path d="M8 8.5a4 4 0 1 1 5.8 3.6c-1.3.7-1.8 1.5-1.8 2.9" stroke-width="2.8"/><circle cx="12" cy="19.2" r="1.8" fill="currentColor" stroke="none"/>',
  ic_question_circle:
    '<circle cx="12" cy="12" r="8.5"/><path d="M9.6 9.7a2.5 2.5 0 1 1 3.5 2.3c-.8.4-1.1.9-1.1 1.7"/><circle cx="12" cy="16.5" r="1.2" fill="currentColor" stroke="none"/>',
  ic_quick_alarm:
    '<path d="M15.56,19.62 A6.8 6.8 0 1 1 20.62,14.56"/><circle cx="18.81" cy="17.81" r="1.5" fill="currentColor" stroke="none"/><path d="M14 9.5V13l2 1.5M2.5 9.5h2.7M1.8 13h2.4M2.5 16.5h2.7"/><path d="M12 3h4"/>',
  ic_rate: '<path d="M12 4l2.4 5.1 5.6.7-4.1 3.9 1.1 5.6L12 16.5l-5 2.8 1.1-5.6L4 9.8l5.6-.7z"/>',
  ic_refresh: '<path d="M19.5 12a7.5 7.5 0 1 1-2.6-5.7"/><path d="M20 3.5v4.3h-4.3"/>',
  ic_repeat:
    '<path d="M4.5 11V9.5a3 3 0 0 1 3-3h11M19.5 13v1.5a3 3 0 0 1-3 3h-11"/><path d="M15.8 3.5l3 3-3 3M8.2 20.5l-3-3 3-3"/>',
  ic_restore: '<path d="M4.5 12a7.5 7.5 0 1 0 2.6-5.7"/><path d="M4 3.5v4.3h4.3"/><path d="M12 8.4V12l2.4 1.8"/>',
  ic_seen: '<path d="M2 12.8l4 4L14.5 8M11.5 16l.9.8L21.5 8"/>',
  ic_send: '<path d="M20.5 3.5 10.5 13.5M20.5 3.5l-6 17-4-7-7-4z"/>',
  ic_sent: '<path d="M5.5 12.8l4 4L18.5 8"/>',
  ic_settings:
    '<circle cx="12" cy="12" r="6.1"/><circle cx="12" cy="12" r="2.1" stroke-width="1.8"/><g stroke-width="3.2" stroke-linecap="butt"><path d="M12 5.9V3" transform="rotate(0 12 12)"/><path d="M12 5.9V3" transform="rotate(45 12 12)"/><path d="M12 5.9V3" transform="rotate(90 12 12)"/><path d="M12 5.9V3" transform="rotate(135 12 12)"/><path d="M12 5.9V3" transform="rotate(180 12 12)"/><path d="M12 5.9V3" transform="rotate(225 12 12)"/><path d="M12 5.9V3" transform="rotate(270 12 12)"/><path d="M12 5.9V3" transform="rotate(315 12 12)"/></g>',
  ic_share:
    '<circle cx="17" cy="6" r="2.6"/><circle cx="6.5" cy="12" r="2.6"/><circle cx="17" cy="18" r="2.6"/><path d="M8.9 10.7l5.8-3.4M8.9 13.3l5.8 3.4"/>',
  ic_shuffle:
    '<path d="M3.5 7h3.3c5 0 5.4 10 10.4 10h3M3.5 17h3.3c1.8 0 3-1.2 4-2.8M13.2 9.8C14.2 8.2 15.4 7 17.2 7h3"/><path d="M17.5 4l3 3-3 3M17.5 14l3 3-3 3"/>',
  ic_snooze:
    '<path d="M13.86,19.95 A7.2 7.2 0 1 1 18.95,14.86"/><circle cx="17.09" cy="18.09" r="1.5" fill="currentColor" stroke="none"/><path d="M3.6 7.2 6.9 4.2M20.4 7.2 17.1 4.2"/><path d="M9.8 10.5h4.4l-4.4 5h4.4"/>',
  ic_snooze_summary: '<path d="M4.5 9.5h7.5L4.5 19H12M15.5 4.5h4.5l-4.5 5.5H20" stroke-width="2.2"/>',
  ic_social:
    '<circle cx="12" cy="12" r="2.2"/><circle cx="12" cy="4.2" r="1.9" fill="currentColor" stroke="none"/><circle cx="5.2" cy="16" r="1.9" fill="currentColor" stroke="none"/><circle cx="18.8" cy="16" r="1.9" fill="currentColor" stroke="none"/><path d="M16 5.2a8 8 0 0 1 3.9 6.3M14.8 19.5a8 8 0 0 1-5.6 0M4.1 11.5A8 8 0 0 1 8 5.2"/>',
  ic_swap_vert: '<path d="M8 19V5M4.5 8.5 8 5l3.5 3.5M16 5v14M12.5 15.5 16 19l3.5-3.5"/>',
  ic_theme:
    '<circle cx="12" cy="12" r="8.5"/><path d="M12 3.5a8.5 8.5 0 0 1 0 17z" fill="currentColor" stroke="none"/>',
  ic_thumb_down:
    '<g transform="rotate(180 12 12)"><path d="M4 10.5h3.5v9H4zM7.5 11l3.7-7.2c1.5 0 2.5 1.1 2.3 2.6L13 9.5h5a2 2 0 0 1 2 2.4l-1.2 6a2 2 0 0 1-2 1.6H7.5"/></g>',
  ic_thumb_up:
    '<path d="M4 10.5h3.5v9H4zM7.5 11l3.7-7.2c1.5 0 2.5 1.1 2.3 2.6L13 9.5h5a2 2 0 0 1 2 2.4l-1.2 6a2 2 0 0 1-2 1.6H7.5"/>',
  ic_time:
    '<path d="M14.62,19.77 A8.2 8.2 0 1 1 19.77,14.62"/><circle cx="17.8" cy="17.8" r="1.5" fill="currentColor" stroke="none"/><path d="M12 7.5V12l3 1.9"/>',
  ic_timer:
    '<path d="M13.86,20.35 A7.2 7.2 0 1 1 18.95,15.26"/><circle cx="17.09" cy="18.49" r="1.5" fill="currentColor" stroke="none"/><path d="M9.5 2.8h5M12 9.8v3.6"/>',
  ic_timezone:
    '<circle cx="12" cy="12" r="8.5"/><path d="M3.5 12h17M12 3.5c3 2.6 3.8 5.4 3.8 8.5s-.8 5.9-3.8 8.5c-3-2.6-3.8-5.4-3.8-8.5s.8-5.9 3.8-8.5z"/>',
  ic_title: '<path d="M5 7.5V5h14v2.5M12 5v14M9.3 19h5.4"/>',
  ic_tune:
    '<path d="M4 7.5h8.5M18 7.5h2M4 16.5h2M11.5 16.5H20"/><circle cx="15.3" cy="7.5" r="2.5"/><circle cx="8.7" cy="16.5" r="2.5"/>',
  ic_volume:
    '<path d="M4 9.5v5h3.3l4.7 4V5.5l-4.7 4z"/><path d="M15.3 9.3a4 4 0 0 1 0 5.4M18 6.6a7.7 7.7 0 0 1 0 10.8"/>',
  ic_volume_off: '<path d="M4 9.5v5h3.3l4.7 4V5.5l-4.7 4z"/><path d="M15.8 9.7l4.7 4.6M20.5 9.7l-4.7 4.6"/>',
  ic_web: '<rect x="3" y="4.5" width="18" height="11.5" rx="2.5"/><path d="M8.5 20h7M12 16v4"/>',
};

/** Lines 3.5 wide on a grid of 64. */
export const bigLineIcons = {
  ic_buddy_alarm_big:
    '<circle cx="43" cy="20" r="8"/><path d="M28 49a15 15 0 0 1 30 0"/><path d="M16.72,26.14 A10.5 10.5 0 1 1 24.14,18.72"/><circle cx="21.42" cy="23.42" r="2.019230769230769" fill="currentColor" stroke="none"/><path d="M14 10.54V16l3.99 2.52" stroke-width="3"/><circle cx="14.5" cy="34.5" r="1.8" fill="currentColor" stroke="none"/><circle cx="17" cy="42.5" r="2.4" fill="currentColor" stroke="none"/><circle cx="21.5" cy="51" r="3" fill="currentColor" stroke="none"/>',
  ic_group_alarm_big:
    '<circle cx="13" cy="22" r="6"/><circle cx="51" cy="22" r="6"/><circle cx="32" cy="14" r="7"/><path d="M3.5 45a11 11 0 0 1 12-11M60.5 45a11 11 0 0 0-12-11M21.5 31a12 12 0 0 1 21 0"/><path d="M34.85,58.63 A11 11 0 1 1 42.63,50.85"/><circle cx="39.78" cy="55.78" r="2.1153846153846154" fill="currentColor" stroke="none"/><path d="M32 42.28V48l4.18 2.64" stroke-width="3"/>',
  ic_personal_alarm_big:
    '<circle cx="24" cy="17" r="8"/><path d="M9 46a15 15 0 0 1 24-12"/><path d="M50.85,56.63 A11 11 0 1 1 58.63,48.85"/><circle cx="55.78" cy="53.78" r="2.1153846153846154" fill="currentColor" stroke="none"/><path d="M48 40.28V46l4.18 2.64" stroke-width="3"/>',
};
