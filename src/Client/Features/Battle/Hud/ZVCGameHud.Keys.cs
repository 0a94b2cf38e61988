/*
 * Turns hotkeys into selections of unit and ship-skill cards, and shows on demand which key
 * belongs to which card. ProcessHotkey and ShowKeys both walk CardKeys and reach the card through
 * CardAt, so the keys that work and the keys that are displayed come from one table.
 */
using static Veltrane.Client.InGamehotkeyEventType;

namespace Veltrane.Client;

// The keys of the cards. Those of the buttons stand in the layout.
public partial class ZVCGameHud
{
    static readonly (InGamehotkeyEventType Key, bool IsShipSkill, int Index)[] CardKeys =
    [
        (Unit0, false, 0),
        (Unit1, false, 1),
        (Unit2, false, 2),
        (Unit3, false, 3),
        (UnitAssist, false, m_ASSIST_DECK_INDEX),
        (ShipSkill0, true, 0),
        (ShipSkill1, true, 1),
    ];

    void ProcessHotkey()
    {
        // Returns before any key is consumed, so the events stay unclaimed by the HUD.
        if (IsOpenPause() || BattleStage.IsPowerSaving)
        {
            return;
        }

        foreach (var (key, isShipSkill, index) in CardKeys)
        {
            // A card that is away waits for the host's answer, or is held back by a tutorial.
            if (ZVCInputManager.CheckHotKeyEvent(key) && CardAt(isShipSkill, index) is { Object.ActiveSelf: true })
            {
                // The key is consumed only once its card is known to be active, and the loop then
                // ends, so one call selects one card at most, the earliest in the table.
                ZVCInputManager.ConsumeHotKeyEvent(key);
                SelectByKey(isShipSkill, index);
                break;
            }
        }

        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ShowKeys();
        }
    }

    HudCard? CardAt(bool isShipSkill, int index) => isShipSkill ? GetShipSkillDeck(index) : UnitCard(index);

    void SelectByKey(bool isShipSkill, int index)
    {
        if (isShipSkill)
        {
            OnShipSkillDeck(index);
        }
        else
        {
            OnDeckHotkey(index);
        }
    }

    void ShowKeys()
    {
        ZVCUIComHotkeyDisplay.OpenInstance(Find("HOTKEY_HELP_POS_LEFT"), HotkeyEventType.Left);
        ZVCUIComHotkeyDisplay.OpenInstance(Find("HOTKEY_HELP_POS_RIGHT"), HotkeyEventType.Right);
        foreach (var (key, isShipSkill, index) in CardKeys)
        {
            // Ship-skill cards without an active skill get no key label; unit cards skip this
            // test.
            if (!isShipSkill || GetShipSkillDeck(index) is { HasActiveSkill: true })
            {
                ZVCUIComHotkeyDisplay.OpenInstance(CardAt(isShipSkill, index)?.Object, key);
            }
        }
    }
}
