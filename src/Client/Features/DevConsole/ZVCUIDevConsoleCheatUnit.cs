/*
 * Makes a card for each normal unit that passes the filter, once, when the component is created.
 * Typing in the search field afterwards just shows or hides those cards. A click on a card ends in
 * Practice, which closes the console and starts a battle with a newly made unit.
 */
namespace Veltrane.Client;

/// <summary>Tries out any unit in a practice battle, owned or not.</summary>
public sealed class ZVCUIDevConsoleCheatUnit : Component
{
    const int PracticeLevel = 100;
    const short PracticeLimitBreak = 3;

    public InputField? m_ifSearch;
    public SceneObject m_rectCards = null!;

    /// <summary>
    /// Keyed by the unit the card was made from, so that Refresh can put it through the filter
    /// again.
    /// </summary>
    readonly Dictionary<ZVMUnitData, ZVCUIGameHudDevUnit> cards = [];

    /// <summary>
    /// The unit must be contractable or a trainer, and match by whole number, by part of its string
    /// ID in any case, or by part of its name in exact case. Typing 100 finds unit 100 but not
    /// 1001, unless the latter's string ID or name contains 100.
    /// </summary>
    public bool CheckUnitListFilter(ZVMUnitData? unitData)
    {
        if (ZVMUnitManager.GetUnitTempletBase(unitData) is not { } unit)
        {
            return false;
        }

        var search = m_ifSearch?.Text ?? "";
        return (unit.m_bContractable || unit.m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_TRAINER)
            && (
                (int.TryParse(search, out var unitID) && unitID == unit.m_UnitID)
                || unit.m_UnitStrID.Contains(search, StringComparison.OrdinalIgnoreCase)
                || unit.GetUnitName().Contains(search, StringComparison.Ordinal)
            );
    }

    protected override void OnCreated()
    {
        m_ifSearch?.ValueChanged.Add(_ => Refresh());
        foreach (
            var row in ZVMTempletContainer<ZVMUnitTempletBase>.Values.Where(static row => row.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL)
        )
        {
            var unit = MakeUnit(row.m_UnitID);
            if (CheckUnitListFilter(unit) && ZVCUIGameHudDevUnit.GetNewInstance(m_rectCards, Practice) is { } card)
            {
                card.SetData(unit, bEnemy: false);
                cards[unit] = card;
            }
        }
    }

    /// <summary>
    /// Takes a uid from NpcUid on each call, so the unit that fights is not the one on the card.
    /// </summary>
    static ZVMUnitData MakeUnit(int unitID) =>
        ZVMDungeonManager.MakeUnitDataFromID(unitID, NpcUid.Get(), PracticeLevel, PracticeLimitBreak, 0);

    static void Practice(int unitID, bool bSet)
    {
        // Refused before the console closes, so the message appears with the console still open.
        if (ZVC_SCEN_GAME.Current is not null)
        {
            ZVCPopupMessageManager.AddPopupMessage("Leave this battle first.");
            return;
        }

        ZVCUIDevConsoleNew.CheckInstanceAndClose();
        ZVCScenManager.GetScenManager()?.Get_SCEN_GAME()?.PlayPracticeGame(MakeUnit(unitID));
    }

    void Refresh()
    {
        foreach (var (unit, card) in cards)
        {
            card.Object.SetActive(CheckUnitListFilter(unit));
        }
    }
}
