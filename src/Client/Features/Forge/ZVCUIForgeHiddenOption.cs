/*
 * Shows the sockets of a relic, requests the opening of the next one and plays the effect for it.
 * Show derives the buttons, the price and the rows from the number of sockets already open.
 * ActivateUnlockFx stores a callback and starts the rattling; Burst, reached by the timer or by
 * any press, runs that callback once and plays the explosion. The stored callback is the only sign
 * that an effect is running, and deactivation drops it uncalled.
 */
namespace Veltrane.Client;

/// <summary>The three sockets of a relic, which open one after the other.</summary>
public sealed class ZVCUIForgeHiddenOption : ForgePanel
{
    /// <summary>Until the lock of the effect gives way.</summary>
    const float SecondsOfRattling = 0.5f;

    /// <summary>Set while a lock rattles.</summary>
    OnExplosionFxActivated? m_dOnExplosionFxActivated;

    public SceneObject m_objOptionList = null!;

    /// <summary>Says that the piece is no relic.</summary>
    public SceneObject m_objDisable = null!;

    public ZVCUIComStateButton m_csbtnUnlockOption = null!;
    public ZVCUIComStateButton m_csbtnOptionInfo = null!;
    public Label m_lbResult = null!;
    public List<ZVCUIForgeHiddenOptionSlot> m_HiddenOptionSlotArray = [];
    public SceneObject m_explosionFx = null!;

    public delegate void OnExplosionFxActivated();

    public void InitUI()
    {
        Bind(m_csbtnUnlockOption, OnClickUnlockOption);
        Bind(m_csbtnOptionInfo, OnClickOptionInfo);
        foreach (var (i, row) in m_HiddenOptionSlotArray.Index())
        {
            row.Init(i);
        }
    }

    /// <summary>
    /// The callback is set for exactly as long as the lock rattles, so no separate flag is kept.
    /// </summary>
    public bool IsEffectStopped() => m_dOnExplosionFxActivated is null;

    /// <param name="dOnEffectActivated">Called when the lock gives way, or at a click before that.</param>
    public void ActivateUnlockFx(int socketIndex, OnExplosionFxActivated dOnEffectActivated)
    {
        // With the panel inactive or no row at that index there is nothing to animate, but the
        // caller still needs its callback to go on.
        if (!Object.IsActive || m_HiddenOptionSlotArray.ElementAtOrDefault(socketIndex) is not { } row)
        {
            dOnEffectActivated();
            return;
        }

        // Must be stored before the timer starts, as Burst does nothing without it. The button is
        // locked so that no second request goes out during the effect; the next Show sets the lock
        // anew.
        m_dOnExplosionFxActivated = dOnEffectActivated;
        m_csbtnUnlockOption.Lock();
        Flash(row.m_objUnlockFx);
        CallLater(Burst, SecondsOfRattling);
    }

    protected override void OnFrame()
    {
        // Presses outside an effect are harmless, since Burst then finds no callback.
        if (Input.IsAnyPressed)
        {
            Burst();
        }
    }

    protected override void OnDeactivated()
    {
        // Without this a pending Burst could still fire on a hidden panel.
        CancelCalls();
        m_dOnExplosionFxActivated = null;
    }

    protected override void Show(ZVMEquipItemData piece, ZVMEquipTemplet kind, bool bForce)
    {
        var opened = OpenedOf(piece);
        // The count of open sockets doubles as the index of the next one: with one open, index 1
        // is next, and at SocketCount none is left.
        var hasWork = kind.m_bRelic && opened < ZVMEquipTemplet.SocketCount;
        // A relic whose option group is missing from the data is still shown, but its button stays
        // locked and no price is listed.
        if (kind.m_bRelic && ZVMPotentialOptionGroupTemplet.Find(kind.potentialOptionGroupId) is null)
        {
            Log.Error($"Potential Option Group Id: {kind.potentialOptionGroupId} of this EquipID: {kind.Key} does not exist");
            hasWork = false;
        }

        m_objOptionList.SetActive(kind.m_bRelic);
        m_objDisable.SetActive(!kind.m_bRelic);
        m_csbtnOptionInfo.Object.SetActive(kind.m_bRelic);
        m_csbtnUnlockOption.SetLock(!hasWork);
        Bill.Show(m_lstCostSlot, hasWork ? FactoryPrices.OfSocket(kind, opened) : []);
        m_lbResult.Text = opened == 0 ? ZVCUtilString.GET_STRING_EQUIP_POTENTIAL_OPEN_REQUIRED : ZVCUtil.GetPotentialStatText(piece);
        foreach (var (i, row) in m_HiddenOptionSlotArray.Index())
        {
            // A piece may have no option yet, or one with some sockets still empty; both cases
            // draw the row as closed.
            if (piece.potentialOption is { } option && option.sockets[i] is { } socket)
            {
                row.Unlocked(i, option.statType, socket.statValue, socket.statFactor);
            }
            else
            {
                row.Lock(ZVMPotentialOptionTemplet.OpenLevel(i), ZVMPotentialOptionTemplet.CanOpenSocket(piece, i));
            }
        }
    }

    static int OpenedOf(ZVMEquipItemData piece) => piece.potentialOption?.OpenedSocketCount ?? 0;

    static void OnClickUnlockOption(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        var next = OpenedOf(piece);
        // Finds the first price that cannot be paid; when all can, Find returns the default tuple,
        // which the later comparison relies on.
        var lacking = FactoryPrices.OfSocket(kind, next).Find(static price => !Bill.CanPay(price));
        if (lacking is (ZVMMain.IMI_CREDIT or ZVMMain.IMI_QUARTZ, _))
        {
            Bill.OfferMissing(lacking);
        }
        else if (lacking != default)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM);
        }
        else if (!ZVMPotentialOptionTemplet.CanOpenSocket(piece, next))
        {
            // Reached when the price is covered but the piece is not enchanted far enough, so the
            // message names the level required.
            var notice = string.Format(ZVCUtilString.GET_STRING_EQUIP_POTENTIAL_CANNOT_OPEN, ZVMPotentialOptionTemplet.OpenLevel(next));
            Prompts.TellText(notice);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_OPEN_SOCKET_REQ(piece.m_ItemUid, next);
        }
    }

    void OnClickOptionInfo(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        // Keeps the press that cuts the effect short from opening the popup over it.
        if (IsEffectStopped())
        {
            ZVCPopupHiddenOptionPopup.Instance?.Open(kind.potentialOptionGroupId);
        }
    }

    void Burst()
    {
        if (m_dOnExplosionFxActivated is { } done)
        {
            // Cleared before the callback runs, so a second press or the timer cannot run it
            // twice, and the callback may itself start a new effect.
            m_dOnExplosionFxActivated = null;
            CancelCalls();
            done();
            Flash(m_explosionFx);
            ZVCSoundManager.PlaySound("FX_UI_ARTIFACT_GET_01", 1, 0, 0);
        }
    }
}
