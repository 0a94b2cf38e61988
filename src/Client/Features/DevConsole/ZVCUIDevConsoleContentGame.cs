/*
 * Keeps the switches that DebugDisplay reads each frame, and acts on the battle through the menu's
 * buttons. OnToggle stores a switch and brings up the display; the dropdown chooses what the
 * labels say. OnButton goes through its conditions in order: a battle must run, the HUD may be
 * switched in any battle, and the rest needs a battle hosted on this device.
 */
using static Veltrane.Client.DEV_CONSOLE_SUB_MENU;

namespace Veltrane.Client;

/// <summary>Shows what a battle computes, and decides the battles that run on this device.</summary>
public sealed class ZVCUIDevConsoleContentGame : ZVCUIDevConsoleContentBase2
{
    /// <summary>
    /// Static, so the display can read the switches without a reference to this page, and they
    /// outlast it.
    /// </summary>
    static bool m_ShowDebugDEInfo;
    static bool m_ShowDebugCollisionBox;
    static bool m_ShowDebugAttackBox;
    static bool m_ShowDebugUnitInfo;
    static ZVC_DEV_UNIT_INFO m_DebugInfoType = ZVC_DEV_UNIT_INFO.STAT;

    public Dropdown m_ddUnitInfo = null!;

    public override ConsoleMainMenu Menu => new(DEV_CONSOLE_MENU_TYPE.GAME, "Battle");

    /// <summary>
    /// Each check box here needs a case in OnToggle, and each button a branch in OnButton.
    /// </summary>
    public override List<ConsoleSubMenu> m_lstSecondMenu { get; } =
    [
        new(SHOW_DATA, "Units' data", SUB_MENU_TYPE.CHECK_BOX),
        new(UNIT_HIT_BOX, "Bodies", SUB_MENU_TYPE.CHECK_BOX),
        new(ATTACK_BOX, "Reach of attacks", SUB_MENU_TYPE.CHECK_BOX),
        new(DEMAGE_EFFECT_DEBUG_INFO, "Damage effects", SUB_MENU_TYPE.CHECK_BOX),
        new(GAME_HUD_UI, "HUD on or off"),
        new(IMMORTAL_MODE, "Immortal or not"),
        new(GAME_VICTORY, "Win"),
        new(GAME_DEFEAT, "Lose", bWarning: true),
    ];

    public static bool GetShowDebugDEInfo() => m_ShowDebugDEInfo;

    public static bool GetShowDebugCollisionBox() => m_ShowDebugCollisionBox;

    public static bool GetShowDebugAttackBox() => m_ShowDebugAttackBox;

    public static bool GetShowDebugUnitInfo() => m_ShowDebugUnitInfo;

    public static ZVC_DEV_UNIT_INFO GetUnitInfoType() => m_DebugInfoType;

    public override void OnButton(DEV_CONSOLE_SUB_MENU entry)
    {
        var host = ZVCLocalServerManager.GetGameServerLocal();
        if (!BattleStage.IsRunning || BattleStage.Game is not { } game)
        {
            ZVCPopupMessageManager.AddPopupMessage("No battle is running.");
        }
        else if (entry == GAME_HUD_UI)
        {
            // Comes before the test for a local battle, since it changes just what is seen here
            // and not the outcome.
            game.SetShowUI(!game.IsShowUI(), bDev: true);
        }
        else if (game.GetGameData() is not { m_bLocal: true })
        {
            ZVCPopupMessageManager.AddPopupMessage("The server decides this battle.");
        }
        else if (entry == IMMORTAL_MODE)
        {
            // Exclusive or with true flips the flag: off becomes on, and the next press turns it
            // off again. Team A alone is affected.
            host.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA.m_bGodMode ^= true;
        }
        else
        {
            // Reached by every button not handled above, and all but GAME_VICTORY give the win to
            // team B. A new button therefore needs its own branch before this one.
            host.ForceWin(entry == GAME_VICTORY ? ZVM_TEAM_TYPE.NTT_A1 : ZVM_TEAM_TYPE.NTT_B1, bKillBoss: false);
        }
    }

    public override void OnToggle(DEV_CONSOLE_SUB_MENU entry, bool isOn)
    {
        switch (entry)
        {
            case SHOW_DATA:
                m_ShowDebugUnitInfo = isOn;
                break;
            case UNIT_HIT_BOX:
                m_ShowDebugCollisionBox = isOn;
                break;
            case ATTACK_BOX:
                m_ShowDebugAttackBox = isOn;
                break;
            case DEMAGE_EFFECT_DEBUG_INFO:
                m_ShowDebugDEInfo = isOn;
                break;
        }

        // The switches have no effect until the display exists, so any change brings it up.
        DebugDisplay.Start();
    }

    /// <summary>
    /// The index is cast directly, so the dropdown's choices must stand in the order of the enum's
    /// values.
    /// </summary>
    protected override void OnCreated() => m_ddUnitInfo.ValueChanged.Add(static index => m_DebugInfoType = (ZVC_DEV_UNIT_INFO)index);
}
