using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>An opponent of the strategy matches, with the squad as far as it may be seen: a company, one to take revenge on, or the house.</summary>
public sealed class ZVCUIGauntletAsyncSlot : Component, IPointerEnter
{
    public GauntletPerson m_Who = null!;
    public Label m_txtRank = null!;
    public Label m_txtScore = null!;

    /// <summary>What a victory is worth.</summary>
    public Label m_txtAddScore = null!;
    public Image m_imgMainUnit = null!;
    public Image m_imgShip = null!;
    public SceneObject m_objOperator = null!;
    public Image m_imgOperator = null!;
    public List<Image> m_imgDeck = [];
    public Label m_txtDeckPower = null!;
    public ZVCUIComStateButton m_btnBattle = null!;
    public Label m_lbBattle = null!;
    public SceneObject m_objWayOn = null!;
    public ZVCUIComStateButton m_btnSlot = null!;
    public Sprite SpriteMiniMapFacePrivate = null!;

    /// <summary>Covers a house opponent who is not open yet.</summary>
    public SceneObject m_objLock = null!;
    public SceneObject m_objRevengeResultWin = null!;
    public SceneObject m_objRevengeResultLose = null!;

    Action<long>? pointed;
    long m_friendCode;
    bool isHouse;

    /// <param name="onBattle">Gets the friend code.</param>
    /// <param name="onProfile">Gets the friend code; the house has no profiles.</param>
    /// <param name="onPoint">Gets the friend code of the one whom the pointer has come over.</param>
    public void Init(Action<long> onBattle, Action<long> onProfile, Action<long>? onPoint = null)
    {
        pointed = onPoint;

        void Fight()
        {
            if (m_objLock.ActiveSelf)
            {
                ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_NPC_BLOCK_DESC);
            }
            else
            {
                onBattle(m_friendCode);
            }
        }

        ZVCUtil.SetBindFunction(m_btnBattle, Fight);
        ZVCUtil.SetBindFunction(
            m_btnSlot,
            () =>
            {
                if (isHouse)
                {
                    Fight();
                }
                else
                {
                    onProfile(m_friendCode);
                }
            }
        );
    }

    public void SetUI(AsyncPvpTarget target)
    {
        Show(target.userFriendCode, target.asyncDeck, (target.mainUnitId, target.mainUnitSkinId));
        m_Who.Set(target.userNickName, target.userLevel, target.userFriendCode, target.guildData);
        m_Who.SetTier(StrategyScore.Season?.GetTier(target.tier));
        (m_txtRank.Text, m_txtScore.Text) = (StrategyScore.RankText(target.rank), $"{target.score:N0}");
        m_txtAddScore.Text = StrategyScore.WorthOf(target.score) is { } worth
            ? ZVCStringTable.GetString("SI_PF_GAUNTLET_WORTH", worth)
            : "";
    }

    /// <summary>Once the revenge is taken, it shows how that went.</summary>
    public void SetUI(RevengePvpTarget target)
    {
        SetUI(ZVCUIGauntletLobbyAsyncV2.ConventToAsyncPvpTarget(target));
        m_btnBattle.Object.SetActive(target.revengeAble);
        m_objRevengeResultWin.SetActive(!target.revengeAble && target.result == PVP_RESULT.WIN);
        m_objRevengeResultLose.SetActive(!target.revengeAble && target.result != PVP_RESULT.WIN);
    }

    /// <summary>The house plays for points that buy things, not for the standing.</summary>
    public void SetUI(NpcPvpTarget npc)
    {
        Show(npc.userFriendCode, npc.asyncDeck, default);
        isHouse = true;
        m_Who.Set(npc.userNickName, npc.userLevel, 0, null);
        m_Who.SetTier(StrategyScore.Season?.GetTier(npc.tier));
        (m_txtRank.Text, m_txtScore.Text) = ("", "");
        m_txtAddScore.Text = ZVCStringTable.GetString("SI_PF_GAUNTLET_PAYS", StrategyScore.PayOf(npc));
        m_objLock.SetActive(!npc.isOpened);
    }

    /// <summary>Highlights the button of that player's row, and no other.</summary>
    public void Point(long friendCode)
    {
        var isWayOn = friendCode == m_friendCode;
        m_objWayOn.SetActive(isWayOn);
        m_lbBattle.Color = isWayOn ? Palette.Ink : Palette.Text;
    }

    void IPointerEnter.OnPointerEnter(PointerEventData eventData) => pointed?.Invoke(m_friendCode);

    /// <param name="face">Whom they show themselves as; without one, the first of the squad who may be seen.</param>
    void Show(long friendCode, ZVMAsyncDeckData deck, (int UnitId, int SkinId) face)
    {
        (m_friendCode, isHouse) = (friendCode, false);
        m_btnBattle.Object.Show();
        m_objLock.Hide();
        m_objRevengeResultWin.Hide();
        m_objRevengeResultLose.Hide();
        if (deck.units.Count == 0)
        {
            Log.Error("Gauntlet Async Slot - target deck cout 0");
            return;
        }

        ZVCUtil.SetImageSprite(m_imgShip, FaceOf(deck.ship.unitId), bDisableIfSpriteNull: true);
        m_objOperator.SetActive(!ZVCOperatorUtil.IsHide());
        // None leaves the place bare: the picture of an empty slot invites the player to fill it.
        ZVCUtil.SetImageSprite(m_imgOperator, FaceOf(deck.operatorUnit?.id ?? 0), bDisableIfSpriteNull: true);
        if (face.UnitId == 0 && deck.units.Find(static unit => unit.unitId > 0) is { } first)
        {
            face = (first.unitId, first.skinId);
        }

        m_imgMainUnit.Sprite = GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, face.UnitId, face.SkinId);
        foreach (var (index, image) in m_imgDeck.Index())
        {
            var unit = deck.units.ElementAtOrDefault(index);
            image.Object.SetActive(unit is not null);
            image.Sprite = unit is { unitId: > 0 } ? FaceOf(unit.unitId) : SpriteMiniMapFacePrivate;
        }

        m_txtDeckPower.Text = deck.operationPower < 0 ? "???" : $"{deck.operationPower:N0}";
    }

    static Sprite? FaceOf(int unitId) =>
        unitId < 1 ? null : GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, ZVMUnitManager.GetUnitTempletBase(unitId));
}
