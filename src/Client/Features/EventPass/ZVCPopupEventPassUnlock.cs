using System.Collections;
using static Veltrane.Client.ZVCResourceUtility;
using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

/// <summary>Celebrates the purchase of the core pass, and goes by itself.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PASS", "ZVM_UI_POPUP_EVENT_PASS_SPECIAL_UNLOCK", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventPassUnlock : Popup<ZVCPopupEventPassUnlock>
{
    public PointerTriggers m_eventTriggerBg = null!;
    public Animator m_animator = null!;
    public Label m_lbTitle = null!;
    public Image m_imgUnitCard = null!;
    public Image m_imgShipCard = null!;
    public Image m_imgEquipCard = null!;

    /// <summary>Seconds between the end of its animation and its own.</summary>
    public float m_fCloseDelay;

    public void Open()
    {
        if (ZVMEventPassTemplet.Find(ZVCScenManager.GetScenManager()?.GetEventPassDataManager().EventPassId ?? 0) is { } pass)
        {
            InitData(pass);
        }

        UIOpened();
        StartRoutine(ProcessTimer());
    }

    protected override void InitUI() => ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBg, CheckInstanceAndClose);

    static Sprite? PictureOf(ZVM_REWARD_TYPE type, int id) =>
        type switch
        {
            RT_UNIT or RT_OPERATOR => GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, ZVMUnitManager.GetUnitTempletBase(id)),
            RT_SHIP => GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, ZVMUnitManager.GetUnitTempletBase(id)),
            RT_SKIN => GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, ZVMSkinManager.GetSkinTemplet(id)),
            _ => GetRewardInvenIcon(type, id),
        };

    void InitData(ZVMEventPassTemplet pass)
    {
        m_lbTitle.Text = ZVCStringTable.GetString(pass.EventPassTitleStrId);
        var card = pass.EventPassMainRewardType switch
        {
            RT_UNIT or RT_OPERATOR or RT_SKIN => m_imgUnitCard,
            RT_SHIP => m_imgShipCard,
            RT_MISC or RT_EQUIP or RT_MOLD => m_imgEquipCard,
            _ => null,
        };
        if (card is null)
        {
            return;
        }

        foreach (var other in new[] { m_imgUnitCard, m_imgShipCard, m_imgEquipCard })
        {
            other.Object.SetActive(other == card);
        }

        ZVCUtil.SetImageSprite(card, PictureOf(pass.EventPassMainRewardType, pass.EventPassMainReward), bDisableIfSpriteNull: true);
    }

    IEnumerator ProcessTimer()
    {
        while (m_animator.Current.NormalizedTime < 1)
        {
            yield return Wait.NextFrame;
        }

        yield return Wait.Seconds(m_fCloseDelay);
        Close();
    }
}
