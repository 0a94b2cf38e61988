/*
 * Lets the player choose which notifications the device may raise, by kind or all at once. Kinds
 * pairs the options with their toggles and serves both binding and showing, so a new kind needs an
 * entry there. A click goes to OnClickAllowAlarmButton, which writes the option and then calls
 * SetContent to redraw the toggles from what is stored.
 */
using static Veltrane.Client.ZVC_GAME_OPTION_ALARM_GROUP;

namespace Veltrane.Client;

/// <summary>What the device may notify of.</summary>
public sealed class ZVCUIGameOptionAlarm : ZVCUIGameOptionContentBase
{
    /// <summary>
    /// The switch for all, which is why it is not among Kinds.
    /// </summary>
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_ALARM_SLOT1_TOGGLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_ALARM_SLOT2_TOGGLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_ALARM_SLOT3_TOGGLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_ALARM_SLOT4_TOGGLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_ALARM_SLOT6_TOGGLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_ALARM_SLOT9_TOGGLE = null!;
    public SceneObject m_ZVM_UI_GAME_OPTION_ALARM_SLOT9 = null!;
    public SceneObject m_ZVM_UI_GAME_OPTION_ALARM_DESCRIPTION = null!;

    /// <summary>The reminder after a long absence has none, and goes with the switch for all.</summary>
    (ZVC_GAME_OPTION_ALARM_GROUP Kind, ZVCUIComToggle Toggle)[] Kinds =>
        [
            (WORLD_MAP_MISSION_COMPLETE, m_ZVM_UI_GAME_OPTION_ALARM_SLOT2_TOGGLE),
            (RESOURCE_SUPPLY_COMPLETE, m_ZVM_UI_GAME_OPTION_ALARM_SLOT3_TOGGLE),
            (PVP_POINT_COMPLETE, m_ZVM_UI_GAME_OPTION_ALARM_SLOT4_TOGGLE),
            (CRAFT_COMPLETE, m_ZVM_UI_GAME_OPTION_ALARM_SLOT6_TOGGLE),
            (GUILD_DUNGEON_NOTIFY, m_ZVM_UI_GAME_OPTION_ALARM_SLOT9_TOGGLE),
        ];

    public override void Init()
    {
        Bind(m_ZVM_UI_GAME_OPTION_ALARM_SLOT1_TOGGLE, allow => OnClickAllowAlarmButton(ALLOW_ALL_ALARM, allow));
        foreach (var (kind, toggle) in Kinds)
        {
            // The loop variables are new in each pass, so the handler keeps its own kind.
            Bind(toggle, allow => OnClickAllowAlarmButton(kind, allow));
        }

        m_ZVM_UI_GAME_OPTION_ALARM_DESCRIPTION.SetActive(ZVMContentsVersionManager.HasCountryTag(CountryTagType.KOR));
    }

    public override void SetContent()
    {
        foreach (var (kind, toggle) in Kinds)
        {
            Show(toggle, Options.GetAllowAlarm(kind));
        }

        // Worked out from the single kinds and not read from an option of its own: with four of
        // the five allowed it shows off. The kind of slot 9 counts even while its row is hidden.
        Show(m_ZVM_UI_GAME_OPTION_ALARM_SLOT1_TOGGLE, Kinds.All(static one => Options.GetAllowAlarm(one.Kind)));
        m_ZVM_UI_GAME_OPTION_ALARM_SLOT9.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON));
    }

    void OnClickAllowAlarmButton(ZVC_GAME_OPTION_ALARM_GROUP alarmGroup, bool allow)
    {
        if (alarmGroup == ALLOW_ALL_ALARM)
        {
            Options.SetAllLocalAlarm(allow);
        }
        else
        {
            Options.SetAllowAlarm(alarmGroup, allow);
        }

        // One click can change several toggles, as the switch for all follows the others. Show
        // runs no handler, so this does not come back here.
        SetContent();
    }
}
