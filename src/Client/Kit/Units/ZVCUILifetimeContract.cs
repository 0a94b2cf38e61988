using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The paper of a lifetime contract, which the player seals by pulling a stamp down onto it.</summary>
public sealed class ZVCUILifetimeContract : Component
{
    OnEndDrag? dOnEndDrag;
    OnEndAni? dOnEndAni;

    public Animator m_aniContract = null!;
    public ZVCUIComDrag m_comDrag = null!;
    public SceneObject m_objHelp = null!;
    public SceneObject m_objStamp = null!;
    public SceneObject m_objPlayerStamp = null!;
    public Label m_txtTitle = null!;
    public Label m_txtSubTitle = null!;
    public Label m_txtUnitName = null!;
    public Label m_txtDesc = null!;
    public Label m_txtUnitSign = null!;
    public Label m_txtPlayerSign = null!;
    public Label m_txtUnitStamp = null!;
    public Image m_imgUnitFace = null!;
    public Image m_imgUnitBG = null!;
    public float m_fStampMaxY;
    public float m_fStampMinY;
    public float m_fStampInitY;
    public float m_fSealY;

    /// <summary>Called when the paper has been sealed.</summary>
    public delegate void OnEndDrag();

    public delegate void OnEndAni();

    bool IsSealed => m_objPlayerStamp.ActiveSelf;

    public void Init(OnEndDrag? onEndDrag, OnEndAni? onEndAni) => (dOnEndDrag, dOnEndAni) = (onEndDrag, onEndAni);

    /// <summary>Shows the contract unsealed, also after a refusal.</summary>
    public void SetData(ZVMUnitData unit)
    {
        m_objPlayerStamp.Hide();
        PutStampBack();
        if (ZVMUnitManager.GetUnitTempletBase(unit) is not { } templet)
        {
            return;
        }

        var (name, title, player) = (templet.GetUnitName(), templet.GetUnitTitle(), ZVCScenManager.CurrentUserData()?.m_UserNickName);
        var isMachine = templet.m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC;
        m_txtTitle.Text = GetString(isMachine ? "SI_DP_LIFETIME_CONTRACT_TITLE_MECHANIC" : "SI_DP_LIFETIME_CONTRACT_TITLE");
        m_txtSubTitle.Text = ZVCUtilString.GetUnitStyleString(templet);
        m_imgUnitBG.Color = Palette.OfGrade((int)templet.m_ZVM_UNIT_GRADE);
        m_imgUnitFace.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, unit);
        m_txtUnitName.Text = m_txtUnitStamp.Text = name;
        m_txtDesc.Text = ZVCUtilString.GetLifetimeContractDesc(templet, player ?? "");
        m_txtUnitSign.Text = GetString("SI_DP_LIFETIME_CONTRACT_UNIT_SIGN_TWO_PARAM", title, name);
        m_txtPlayerSign.Text = GetString("SI_DP_LIFETIME_CONTRACT_PLAYER_SIGN_ONE_PARAM", player);
    }

    public void PlayAni() => m_aniContract.Play("ZVM_UI_UNIT_INFO_LIFETIME_OUTRO");

    /// <summary>Called by the animator.</summary>
    public void OnOutroEnded() => dOnEndAni?.Invoke();

    protected override void OnCreated()
    {
        m_comDrag.BeginDrag.Add(m_objHelp.Hide);
        m_comDrag.Drag.Add(OnDrag);
        m_comDrag.EndDrag.Add(PutStampBack);
    }

    void OnDrag(PointerEventData eventData)
    {
        if (IsSealed || !ScreenPoints.TryToLocal(Object, eventData.Position, null, out var pointer))
        {
            return;
        }

        MoveStamp(Math.Clamp(pointer.Y, m_fStampMinY, m_fStampMaxY));
        if (pointer.Y <= m_fSealY)
        {
            m_objPlayerStamp.Show();
            dOnEndDrag?.Invoke();
        }
    }

    void PutStampBack()
    {
        if (!IsSealed)
        {
            MoveStamp(m_fStampInitY);
            m_objHelp.Show();
        }
    }

    void MoveStamp(float height) => m_objStamp.AnchoredPosition = m_objStamp.AnchoredPosition with { Y = height };
}
