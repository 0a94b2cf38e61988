namespace Veltrane.Client;

/// <summary>A palace in the list: its number, whoever waits at its end, and the player's best time.</summary>
public sealed class ZVCUIShadowPalaceSlot : Component
{
    const string Prefix = "ZVM_UI_SHADOW_PALACE_SLOT_";

    OnTouchSlot? dOnTouchSlot;

    public Label m_txtNumber = null!;
    public Label m_txtTime = null!;
    public Image m_imgBoss = null!;
    public SceneObject m_objLock = null!;
    public SceneObject m_objCurrent = null!;
    public SceneObject m_objLeftLine = null!;
    public SceneObject m_objRightLine = null!;
    public Animator m_aniSelect = null!;
    public ZVCUIComStateButton m_btn = null!;

    public delegate void OnTouchSlot(int palaceID);

    public int PalaceID { get; private set; }

    public void Init() => ZVCUtil.SetBindFunction(m_btn, () => dOnTouchSlot?.Invoke(PalaceID));

    public void SetData(ZVMShadowPalaceTemplet palace, ZVMPalaceData? record, OnTouchSlot onTouchSlot)
    {
        (PalaceID, dOnTouchSlot) = (palace.PALACE_ID, onTouchSlot);
        m_txtNumber.Text = $"#{palace.PALACE_NUM_UI}";
        var boss = ZVMShadowPalaceManager.GetBattleTemplets(palace.PALACE_ID) is { Count: > 0 } ? palace.PALACE_IMG ?? "" : "";
        ZVCUtil.SetImageSprite(
            m_imgBoss,
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_INVEN_ICON_UNIT", boss, tryParseAssetName: true),
            bDisableIfSpriteNull: true
        );
        m_txtTime.Text = ShadowTexts.Time(ZVMShadowPalaceManager.GetRecordTime(record));
    }

    public void SetLock(bool value) => m_objLock.SetActive(value);

    public void SetProgress(bool value) => m_objCurrent.SetActive(value);

    public void SetLine(bool isFirst, bool isLast)
    {
        m_objLeftLine.SetActive(!isFirst);
        m_objRightLine.SetActive(!isLast);
    }

    public void PlaySelect(bool isSelected, bool withEffect) =>
        m_aniSelect.Play(
            Prefix
                + (isSelected, withEffect) switch
                {
                    (true, true) => "SELECT_INTRO",
                    (true, false) => "SELECT_IDLE",
                    (false, true) => "SELECT_OUTRO",
                    (false, false) => "BASE",
                }
        );
}
