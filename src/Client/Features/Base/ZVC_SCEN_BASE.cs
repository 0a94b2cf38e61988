using static Veltrane.Client.ZVCUIBaseSceneMenu;

namespace Veltrane.Client;

/// <summary>The headquarters. A screen of a facility is reserved, before the scene or within it, and opens in the next frame.</summary>
public sealed partial class ZVC_SCEN_BASE() : ScreenScene<ZVCUIBaseSceneMenu>(ZVM_SCEN_ID.NSI_BASE)
{
    const float CameraDistance = -1000;
    const float SecondsOfDrift = 10;
    const float WidestDrift = 30;
    const float DeepestDrift = 50;

    readonly WanderingBloom bloom = new();

    static ZVCUIBaseSceneMenu? Menu => ZVCUIBaseSceneMenu.LoadedInstance;

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        Menu?.Init(BeginUILoading);
    }

    public override void ScenStart()
    {
        base.ScenStart();
        Menu?.Open(bShortCutOpen: m_eUIOpenReserve != eUIOpenReserve.Nothing);
        ZVCCamera.EnableBloom(false);
        ZVCCamera.GetCamera()?.Orthographic = false;
        ZVCCamera.SetPos(0, 0, CameraDistance, true, true);
    }

    public override void ScenUpdate()
    {
        base.ScenUpdate();
        OpenSubMenu();
        if (!ZVCCamera.IsTrackingCameraPos())
        {
            ZVCCamera.TrackingPos(SecondsOfDrift, Drift(), Drift(), CameraDistance + (Random.Shared.NextSingle() * DeepestDrift));
        }

        bloom.Update();

        static float Drift() => float.Lerp(-WidestDrift, WidestDrift, Random.Shared.NextSingle());
    }

    public override void ScenEnd()
    {
        ZVCUIGameResultGetUnit.CheckInstanceAndClose();
        ZVCUILab.CheckInstanceAndClose();
        base.ScenEnd();
    }

    /// <summary>The scene goes on after a new join, which has replaced every record; a reply may have been lost on the way.</summary>
    public static void RefreshUIForReconnect()
    {
        ZVCUIUnitInfo.OpenedInstance?.RefreshUIForReconnect();
        ZVCUILab.OpenedInstance?.RefreshUIForReconnect();
        ZVCUILifetime.OpenedInstance?.RefreshUIForReconnect();
        ZVCUIRearmament.OpenedInstance?.RefreshUIForReconnect();
        if (ZVCUIForge.OpenedInstance is { } forge)
        {
            forge.SetTab(forge.GetCurTab());
        }

        ZVCUIPersonnel.OpenedInstance?.UpdateUI();
        ZVCUIScout.OpenedInstance?.Refresh();
        ZVCUIHangarBuild.OpenedInstance?.UpdateUI(bSlotUpdate: false);
    }

    /// <summary>For scripted events.</summary>
    public void SetBaseMenuType(BaseSceneMenuType menu) => Menu?.ChangeMenu(menu, bReturnIfSameMenu: false);

    public override void CatchUp() => RefreshUIForReconnect();
}
