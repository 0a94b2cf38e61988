/*
 * Supplies the pages about a single unit and those that present one just gained or improved. The
 * former open a popup directly on Veteran or Ship, which are looked up in the player's army at
 * each read. The latter go through Acquired, which opens the result screen and then puts the
 * figure into it.
 */
using static Veltrane.Client.ZVCUIGameResultGetUnit;

namespace Veltrane.Gallery;

// All about one unit, and who has just joined or grown.
sealed partial class OpenedPage
{
    /// <summary>Until the figure stands in the light and its words are there.</summary>
    const float Presentation = 3;

    /// <summary>
    /// Unit("MAREN") serves only to learn the id; the unit returned is the army's own. First throws
    /// if the army has no unit with that id.
    /// </summary>
    static ZVMUnitData Veteran => Army.m_dicMyUnit.Values.First(static unit => unit.m_UnitID == Unit("MAREN").m_UnitID);

    /// <summary>
    /// Needs at least one ship in the army, as Last throws on an empty collection.
    /// </summary>
    static ZVMUnitData Ship => Army.m_dicMyShip.Values.Last();

    static IEnumerable<OpenedPage> People() =>
        [
            new("ROLES", static () => ZVCPopupUnitRoleInfo.Instance!.OpenPopup(Veteran)),
            new("STATS", static () => ZVCPopupUnitInfoDetail.InstanceOpen(Veteran)),
            new("COPIES", static () => ZVCPopupHaveInfo.Instance!.Open(Veteran.m_UnitID)),
            new("SKILLS", static () => ZVCPopupSkillFullInfo.UnitInstance!.OpenForUnit(Veteran, "Maren Holt", 6, 1)),
            new("SKILLS_SHIP", static () => ZVCPopupSkillFullInfo.ShipInstance!.OpenForShip(Ship.m_UnitID, Ship.m_UnitUID)),
            Acquired("UNIT", "SUNA", static () => ShowNewUnitGetUI(new ZVMRewardData { unitDataList = [Unit("SUNA")] })),
            Acquired("OPERATOR", "OPR_VIGIL", static () => ShowNewUnitGetUI(new ZVMRewardData { operatorList = [Operator("VIGIL")] })),
            Acquired("SHIP", "SHIP_ANVIL", static () => ShowNewUnitGetUI(new ZVMRewardData { unitDataList = [Kind("SHIP_ANVIL_3")] })),
            Acquired("SKIN", "MAREN_RAINCOAT", static () => ShowNewSkinGetUI([100101])),
            Acquired("LIMIT_BREAK", "MAREN", static () => ShowUnitTranscendence(Veteran)),
            Acquired("SHIP_UPGRADE", "SHIP_ANVIL", static () => ShowShipTranscendence(Kind("SHIP_ANVIL_3"), 1, 60, 80)),
        ];

    static ZVMUnitData Kind(string name) => Unit(name, 20);

    /// <summary>The game takes figures from a pool that only the whole game has.</summary>
    static OpenedPage Acquired(string name, string figure, Action open) =>
        new(
            "ACQUIRED_" + name,
            () =>
            {
                ZVCDescMgr.Init();
                open();
                // One name serves as bundle and layout: "MAREN_RAINCOAT" becomes
                // "AB_UNIT_ILLUST_MAREN_RAINCOAT". The screen is read only after open() has run.
                var (illustration, screen) = ("AB_UNIT_ILLUST_" + figure, ZVCUIGameResultGetUnit.Instance!);
                // The prefix of the figure's name decides where it goes: "SHIP_ANVIL" lands under
                // the root for ships, "OPR_VIGIL" under the one for illustrations. A new ship
                // therefore needs a figure name that starts with SHIP.
                var place = figure.StartsWith("SHIP", StringComparison.Ordinal) ? screen.m_trRootSpineShip : screen.m_trRootSpineIllust;
                AssetSource.Load<Layout>(illustration, illustration)!.Create(place);
            },
            Presentation
        );
}
