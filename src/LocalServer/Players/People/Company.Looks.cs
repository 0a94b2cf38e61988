namespace Veltrane.LocalServer;

// What lists show of it. The whole squad is put together only when somebody looks at it, or fights it.
public sealed partial class Company
{
    const double Dressed = 0.3;

    IReadOnlyList<ZVMUnitTempletBase>? cast;
    IReadOnlyList<int>? emblems;

    public ZVMUserData Sheet => sheet.Value;

    public (int UnitId, int SkinId) Face => Cast is [var leader, ..] ? (leader.m_UnitID, SkinOf(leader)) : default;

    public int FrameId => Draw("framed") * 100 < Level ? PickItem(ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME, 0) : 0;

    public string Comment => CompanyLines.CommentOf(this);

    /// <summary>Beginners have none; three take a long career.</summary>
    public IReadOnlyList<int> Emblems => emblems ??= PickEmblems();

    public ZVMDummyDeckData? Squad => Squads.Public(Sheet, new(ZVM_DECK_TYPE.NDT_NORMAL, 0));

    /// <summary>The units of its squad, the leader first.</summary>
    internal IReadOnlyList<ZVMUnitTempletBase> Cast => cast ??= [.. Staff.Take(ZVMMain.DECK_UNIT_COUNT)];

    /// <summary>Everybody who works there, the squad first. Nobody does so twice, in two uniforms.</summary>
    internal IEnumerable<ZVMUnitTempletBase> Staff =>
        Favourites(ZVM_UNIT_TYPE.NUT_NORMAL).DistinctBy(static unit => unit.m_BaseUnitID == 0 ? unit.m_UnitID : unit.m_BaseUnitID);

    /// <summary>All playable units of the type, those that the company likes best first. High levels prefer rare ones.</summary>
    internal IEnumerable<ZVMUnitTempletBase> Favourites(ZVM_UNIT_TYPE type) =>
        ZVMTempletContainer<ZVMUnitTempletBase>
            .Values.Where(unit => unit.m_ZVM_UNIT_TYPE == type && !unit.IsTrophy() && NewUnits.IsPlayable(unit))
            .OrderByDescending(unit => Draw("liking", unit.m_UnitID) - Math.Abs(Rarity(unit) - ((double)Level / HighestLevel)));

    /// <summary>The company's record with its whole staff: a draft needs more than a squad.</summary>
    internal ZVMUserData WholeSheet() => new CompanySheet(this, withReserves: true).User;

    internal int SkinOf(ZVMUnitTempletBase unit) =>
        Draw("dressed", unit.m_UnitID) < Dressed && ZVMSkinManager.GetSkinlistForCharacter(unit.m_UnitID, null) is { } skins
            ? Pick("skin", skins).m_SkinID
            : 0;

    static double Rarity(ZVMUnitTempletBase unit) =>
        unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP
            ? (double)unit.m_StarGradeMax / ZVMConst.Ship.MaxUpgradeLevel
            : (double)unit.m_ZVM_UNIT_GRADE / (int)ZVM_UNIT_GRADE.NUG_SSR;

    int[] PickEmblems()
    {
        var places = new int[ZVMConst.Profile.MaxEmblemCount];
        for (var place = 0; place < places.Length && Level > 25 * (place + 1); place++)
        {
            var id = PickItem(ZVM_ITEM_MISC_TYPE.IMT_EMBLEM, place);
            places[place] = places.Contains(id) ? 0 : id;
        }

        return places;
    }

    /// <summary>0 if there is none.</summary>
    int PickItem(ZVM_ITEM_MISC_TYPE type, int number) =>
        ZVMTempletContainer<ZVMItemMiscTemplet>.Values.Where(item => item.m_ItemMiscType == type).ToList() is [_, ..] items
            ? Pick($"{type}", items, number).Key
            : 0;
}
