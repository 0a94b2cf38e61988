/*
 * Represents one room that people live in, from its state to its effects and red dot.
 * UpdateRoomState derives the state from the office data in StateIn, has SetRoomInfo draw it and
 * then sets the animation. The click handler, UpdateFxState and UpdateRedDot all go by that stored
 * state, so they are only as current as the last update. The static chosen tile links the tiles
 * while members are being edited.
 */
using static Veltrane.Client.ZVCUIComOfficeMapTileRoom.RoomState;

namespace Veltrane.Client;

/// <summary>A room that people live in, as one looks into it from the street.</summary>
public sealed partial class ZVCUIComOfficeMapTileRoom : Component, IOfficeMapTile
{
    /// <summary>The tile whose members are being chosen.</summary>
    static ZVCUIComOfficeMapTileRoom? chosen;

    /// <summary>
    /// Starts as NORMAL, the first value of the enum, until a first update or click sets it.
    /// </summary>
    RoomState m_eRoomState;
    Label? m_currentRoomNameText;
    Label? m_currentUnitCountText;
    IReadOnlyList<Image> m_currentUnitArray = [];

    public int m_iRoomId;

    /// <summary>Guests come here.</summary>
    public bool m_bIsLobby;

    /// <summary>Colour of the frame while people live there.</summary>
    public Color m_colRoom;

    public RoomObject m_roomInfo = null!;
    public RoomObject m_lobbyInfo = null!;
    public RoomObject m_roomLock = null!;
    public RoomObject m_noSignal = null!;
    public Image m_imgBg = null!;
    public Image? m_imgGlow;
    public Image m_imgStroke = null!;
    public List<Image> m_imgUnitLobbyArray = [];
    public Label m_lbUnitLobbyCount = null!;
    public List<Image> m_imgUnitDormArray = [];
    public Label m_lbUnitDormCount = null!;
    public SceneObject m_objPriceRoot = null!;
    public Image m_imgUnlockItemIcon = null!;
    public Label m_lbUnlockPriceCount = null!;

    /// <summary>"State" is 0, 1 for a room whose members can be chosen now, 2 for the one whose members are being chosen.</summary>
    public Animator m_animator = null!;

    public SceneObject m_rtBgShape = null!;
    public ZVCUIComStateButton m_csbtnTileButton = null!;
    public SceneObject m_objRedDot = null!;

    /// <summary>The room with its furniture and people, and the room with dust sheets.</summary>
    public SceneObject m_objLivedIn = null!;
    public SceneObject m_objEmpty = null!;
    public OfficeMapPeople m_People = null!;

    public enum RoomState
    {
        NORMAL,
        LOBBY,

        /// <summary>Its section is closed.</summary>
        LOCK,

        /// <summary>It cannot be bought before something else is reached.</summary>
        CANNOT_PURCHASE,
        NEED_PURCHASE,

        /// <summary>The host has not opened it.</summary>
        NO_SIGNAL,
    }

    public int RoomId => m_iRoomId;

    /// <summary>
    /// Filled by UpdateRoomState and 0 before that. Locking a whole section finds its tiles by this
    /// value, so it depends on an earlier update.
    /// </summary>
    public int m_iSectionId { get; private set; }

    public SceneObject RectTransformTileShape => m_rtBgShape;

    public bool IsAccessableRoom => m_eRoomState is NORMAL or LOBBY;

    static ZVCUIOfficeMapFront? Map => ZVCUIOfficeMapFront.LoadedInstance;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    ZVMOfficeRoomTemplet? Templet => ZVMOfficeRoomTemplet.Find(m_iRoomId);

    ZVMOfficeRoom? Record => Map?.OfficeData?.GetOfficeRoom(m_iRoomId);

    public void Init()
    {
        m_animator.SetInteger("State", 0);
        foreach (var particles in Object.GetComponentsBelow<ZVC_FX_PTC_OFFICE_MAP_TILE>(withInactive: true))
        {
            particles.Reference = m_rtBgShape;
        }

        ZVCUtil.SetButtonClickDelegate(m_csbtnTileButton, OnBtnTile);
        m_objRedDot.Hide();
    }

    public void UpdateRoomState()
    {
        // Without office data nothing can be decided, so the tile keeps its last look.
        if (Map is { OfficeData: { } office })
        {
            m_iSectionId = Templet?.SectionId ?? m_iSectionId;
            SetRoomInfo(StateIn(office), Record);
            UpdateFxState();
        }
    }

    public void UpdateRoomInfo(ZVMOfficeRoom officeRoom)
    {
        SetRoomName(officeRoom);
        SetUnitAssignInfo(officeRoom);
        // Full hearts move along with their people.
        UpdateRedDot();
    }

    public void LockRoom()
    {
        // A tile that is already locked is not drawn again.
        if (m_eRoomState != LOCK)
        {
            SetRoomInfo(LOCK, Record);
        }
    }

    /// <summary>
    /// Goes above 0 only in edit mode and only for an open room. Call it after a change of the
    /// map's mode, the room's state or the chosen tile, as nothing here watches them.
    /// </summary>
    public void UpdateFxState() =>
        m_animator.SetInteger(
            "State",
            Map?.CurrentMinimapState != ZVCUIOfficeMapFront.MinimapState.Edit || !IsAccessableRoom ? 0
                : chosen == this ? 2
                : 1
        );

    /// <summary>
    /// A guest sees no dots, since these concern the owner's tasks. The lobby has two reasons for
    /// one, community news or a member with full hearts; other rooms only have the second.
    /// </summary>
    public void UpdateRedDot() =>
        m_objRedDot.SetActive(
            IsAccessableRoom
                && !ZVCUIOfficeMapFront.Visiting
                && ((m_eRoomState == LOBBY && ZVCAlarmManager.CheckOfficeCommunityNotify(User)) || LoyaltyFullUnitExist())
        );

    /// <summary>
    /// The static field would otherwise keep hold of a destroyed tile. Other tiles leave the choice
    /// alone.
    /// </summary>
    protected override void OnDestroyed() => chosen = chosen == this ? null : chosen;

    bool LoyaltyFullUnitExist() =>
        Record?.unitUids.Exists(static uid => User?.m_ArmyData.GetUnitFromUID(uid)?.CheckOfficeRoomHeartFull() == true) == true;

    /// <summary>
    /// Checks from the outside in: office, section, room, then purchase. In one's own office, a
    /// room in a closed section is LOCK even if its own condition is met. In an open section, an
    /// unopened room is NEED_PURCHASE when only its price is left and CANNOT_PURCHASE otherwise. A
    /// guest gets NO_SIGNAL for every room that is not open.
    /// </summary>
    RoomState StateIn(ZVCOfficeData office)
    {
        var isVisit = ZVCUIOfficeMapFront.Visiting;
        if (
            Templet is not { } room
            || (!isVisit && !ZVCContentManager.IsContentsUnlocked(ContentsType.OFFICE))
            || !office.IsOpenedSection(room.SectionId)
        )
        {
            return isVisit ? NO_SIGNAL : LOCK;
        }

        if (office.IsOpenedRoom(room.ID))
        {
            return m_bIsLobby ? LOBBY : NORMAL;
        }

        return isVisit ? NO_SIGNAL
            : room.IsWithinReachOf(User) ? NEED_PURCHASE
            : CANNOT_PURCHASE;
    }
}
