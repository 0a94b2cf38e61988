namespace Veltrane.Client;

/// <summary>A unit's battle figure inside a screen. The canvas draws the skeleton itself; the figure is only loaded for its data.</summary>
public sealed class ZVCUIInGameCharacterViewer : Component
{
    ZVCASUnitViewerSpineSprite? m_UnitPreview;
    bool bWaitingForLoading;

    public SkeletonGraphic m_Figure = null!;
    public SceneObject m_objLoading = null!;

    public void SetPreviewBattleUnit(int unitID, int skinID)
    {
        CleanUp();
        m_UnitPreview =
            skinID != 0
                ? ZVCUnitViewer.OpenUnitViewerSpineSprite(ZVMSkinManager.GetSkinTemplet(skinID), bSub: false, bAsync: true)
                : ZVCUnitViewer.OpenUnitViewerSpineSprite(ZVMUnitManager.GetUnitTempletBase(unitID), bSub: false, bAsync: true);
        bWaitingForLoading = m_UnitPreview is not null;
        m_objLoading.SetActive(bWaitingForLoading);
    }

    public void CleanUp()
    {
        m_Figure.Object.Hide();
        m_objLoading.Hide();
        BattleStage.Pool?.CloseObj(m_UnitPreview);
        (m_UnitPreview, bWaitingForLoading) = (null, false);
    }

    protected override void OnFrame()
    {
        if (!bWaitingForLoading || m_UnitPreview is not { m_bIsLoaded: true } model)
        {
            return;
        }

        bWaitingForLoading = false;
        m_objLoading.Hide();
        model.m_UnitSpineSpriteInstant?.Hide();
        if (model.m_cSkeletonAnimation is { } skeleton)
        {
            (m_Figure.Data, m_Figure.Skin, m_Figure.Animation, m_Figure.Loop) = (skeleton.Data, skeleton.Skin, "ASTAND", true);
            m_Figure.Object.Show();
        }
    }

    protected override void OnDestroyed() => CleanUp();
}
