-- ThemaPresetExportID is a room's preset as messages carry it, in Base64.
OFFICE_THEMA_PRESET_TEMPLET = {}
