namespace Veltrane.Client;

/// <summary>The player's squads for the arena, and the choice of another one before a match.</summary>
static class ArenaSquads
{
    public static ZVMDeckIndex First { get; } = new(ZVM_DECK_TYPE.NDT_PVP, 0);

    /// <summary>A squad that the player does not have (any more) gives way to the first.</summary>
    public static ZVMDeckIndex OwnedOrFirst(ZVMDeckIndex index) =>
        ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckData(index) is null ? First : index;

    /// <param name="choose">Gets the squad that the player decides on.</param>
    /// <param name="back">He leaves without a decision.</param>
    /// <param name="look">Gets each squad that he looks at on the way.</param>
    public static void Choose(
        ZVCUIDeckViewer.DeckViewerMode mode,
        ZVMDeckIndex current,
        IReadOnlyList<int> resources,
        Action<ZVMDeckIndex> choose,
        Action back,
        Action<ZVMDeckIndex>? look = null
    ) =>
        ZVCUIDeckViewer.Instance?.Open(
            new ZVCUIDeckViewer.DeckViewerOption
            {
                MenuName = ZVCUtilString.GET_STRING_GAUNTLET,
                eDeckviewerMode = mode,
                dOnSideMenuButtonConfirm = choose,
                dOnBackButton = back,
                dOnChangeDeckIndex = look,
                DeckIndex = current,
                SelectLeaderUnitOnOpen = true,
                upsideMenuShowResourceList = resources,
                StageBattleStrID = "",
            }
        );
}
