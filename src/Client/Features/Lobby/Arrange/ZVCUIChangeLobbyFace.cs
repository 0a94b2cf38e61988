namespace Veltrane.Client;

/// <summary>The expressions that a character can wear at home, and the loyalty that each takes.</summary>
public sealed class ZVCUIChangeLobbyFace : Component
{
    public ZVCUIChangeLobbyFaceSlot m_pfbSlot = null!;
    public LoopingList m_srFace = null!;
    public ZVCUIComUnitLoyalty m_UnitLoyalty = null!;
    public SceneObject m_objLoyaltyDesc = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnOutsideTouch = null!;

    Action<ZVMLobbyFaceTemplet>? dOnSelectFace;
    List<ZVMLobbyFaceTemplet> m_lstLobbyFace = [];
    ZVMUnitData? m_currentUnitData;
    int m_currentFaceID;

    public bool IsOpen => Object.ActiveSelf;

    public void Init(Action<ZVMLobbyFaceTemplet> onSelectFace)
    {
        dOnSelectFace = onSelectFace;
        _ = new CellPool<ZVCUIChangeLobbyFaceSlot>(m_srFace, m_pfbSlot, ProvideData, slot => slot.Init(OnSelectSlot));
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
        ZVCUtil.SetBindFunction(m_csbtnOutsideTouch, Close);
    }

    /// <param name="unit">None for an operator, who has no loyalty and all his faces.</param>
    public void Open(ZVMUnitData? unit, int currentFaceID, ZVCASUIUnitIllust? illust)
    {
        Object.Show();
        (m_currentUnitData, m_currentFaceID) = (unit, currentFaceID);
        var hasLoyalty = ZVCUIChangeLobbyFaceSlot.HasLoyalty(unit);
        m_UnitLoyalty.Object.SetActive(hasLoyalty);
        m_objLoyaltyDesc.SetActive(hasLoyalty);
        m_UnitLoyalty.SetLoyalty(unit);
        m_lstLobbyFace =
        [
            .. ZVMTempletContainer<ZVMLobbyFaceTemplet>.Values.Where(face =>
                Enum.TryParse<ZVCASUIUnitIllust.eAnimation>(face.AnimationName, out var animation)
                && illust?.HasAnimation(animation) == true
            ),
        ];
        m_srFace.TotalCount = m_lstLobbyFace.Count;
        m_srFace.PrepareCells();
        m_srFace.JumpTo(0);
    }

    public void Close() => Object.Hide();

    void ProvideData(ZVCUIChangeLobbyFaceSlot slot, int index)
    {
        slot.SetData(m_currentUnitData, m_lstLobbyFace[index]);
        slot.SetSelected(m_lstLobbyFace[index].Key == m_currentFaceID);
    }

    void OnSelectSlot(ZVMLobbyFaceTemplet face)
    {
        m_currentFaceID = face.Key;
        m_srFace.Refresh();
        dOnSelectFace?.Invoke(face);
    }
}
