namespace Veltrane.Client;

public sealed partial class ZVCUIDeckViewer
{
    /// <summary>What the opener wants of the screen. Of the three confirmations only the first that is set is called.</summary>
    public struct DeckViewerOption
    {
        public string? MenuName;
        public DeckViewerMode eDeckviewerMode;
        public Action<ZVMDeckIndex>? dOnSideMenuButtonConfirm;

        /// <summary>Setting it lets the player choose several decks, in any mode.</summary>
        public Action<List<ZVMDeckIndex>>? dOnDeckSideButtonConfirmForMulti;

        /// <summary>Also gets the deck as it was when the screen opened.</summary>
        public Action<ZVMDeckIndex, ZVMDeckData>? dOnDeckSideButtonConfirmForAsync;
        public int maxMultiSelectCount;

        /// <summary>Is asked before the mode's own check.</summary>
        public Func<ZVMDeckIndex, ZVM_ERROR_CODE>? dCheckSideMenuButton;

        /// <summary>Gets the unit that has been chosen; 0 after clearing and completing.</summary>
        public Action<ZVMDeckIndex, long>? dOnChangeDeckUnit;
        public Action<ZVMDeckIndex>? dOnChangeDeckIndex;

        /// <summary>The deck shown first. Its type is the one that is listed.</summary>
        public ZVMDeckIndex DeckIndex;
        public List<ZVMDeckIndex>? lstMultiSelectedDeckIndex;

        /// <summary>None: the screen closes.</summary>
        public Action? dOnBackButton;
        public bool SelectLeaderUnitOnOpen;
        public bool bEnableDefaultBackground;

        /// <summary>Despite its name, makes the whole picture fade in.</summary>
        public bool bUpsideMenuHomeButton;
        public int WorldMapMissionID;
        public int WorldMapMissionCityID;

        /// <summary>The screen fades in over what lies below it.</summary>
        public bool bOpenAlphaAni;
        public IReadOnlyList<int>? upsideMenuShowResourceList;
        public long raidUID;
        public int CostItemID;
        public int CostItemCount;
        public bool bUsableMultiply;

        /// <summary>0: no limit of the opener's own.</summary>
        public int OperationMultiplyMax;
        public bool bUsableOperationSkip;

        /// <summary>None or empty: all decks.</summary>
        public List<int>? ShowDeckIndexList;
        public string? DeckListButtonStateText;
        public string? StageBattleStrID;
        public bool bUsableSupporter;
        public List<WarfareSupporterListData>? lstSupporter;
        public Action<long>? dOnSelectSupporter;
        public Func<long, bool>? dIsValidSupport;

        /// <summary>Edits are not sent, and are undone when the screen closes.</summary>
        public bool bUseAsyncDeckSetting;
        public bool bSlot24Extend;
        public bool bNoUseLeaderBtn;
        public bool bShowRepeatOperBtn;
        public bool bShowNormalDailyToggle;
        public Action? dOnHide;
        public Action? dOnUnhide;

        /// <summary>Nobody leads those who go on a branch's mission.</summary>
        public readonly bool MarksLeader => eDeckviewerMode != DeckViewerMode.WorldMapMissionDeckSelect;

        /// <summary>Heading a branch matters only to a mission on the world map.</summary>
        public readonly ZVMWorldMapManager.WorldMapLeaderState CityStateOf(ZVMUnitData? unit) =>
            eDeckviewerMode == DeckViewerMode.WorldMapMissionDeckSelect && unit is not null
                ? ZVMWorldMapManager.GetUnitWorldMapLeaderState(ZVCScenManager.CurrentUserData(), unit.m_UnitUID, WorldMapMissionCityID)
                : ZVMWorldMapManager.WorldMapLeaderState.None;
    }
}
