using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The home screen's banner of the month's event.</summary>
public sealed class ZVCUIModuleLobby : Component
{
    public ZVCUIComStateButton m_csbtnEventModule = null!;
    public Image m_buttonIconImage = null!;
    public Image? m_buttonTitleImage;
    public Label m_lbRemainTime = null!;
    public SceneObject m_objRedDot = null!;

    public static ZVMEventCollectionIndexTemplet? GetEventCollectionIndexTemplet() =>
        ZVMEventCollectionIndexTemplet.Values.FirstOrDefault(static row => row.IsOpen && row.IsValidTime(ZVCSynchronizedTime.ServiceTime));

    public static bool IsEventModuleOpen() =>
        GetEventCollectionIndexTemplet() is { } running
        && HomeOf(running) is var home
        && ZVCUIManager.GetInstance(home.m_BundleName, home.m_AssetName, OpenedUIOnly: true) is not null;

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnEventModule, OnClickEventModuleHome);
        var running = GetEventCollectionIndexTemplet();
        Object.SetActive(running is not null);
        if (running?.EventBannerStrId is { Length: > 0 } picture)
        {
            m_buttonIconImage.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                ZVMAssetName.ParseBundleName("ab_ui_zvm_ui_lobby_texture", picture)
            );
        }
    }

    public void SetData()
    {
        var running = GetEventCollectionIndexTemplet();
        Object.SetActive(running is not null);
        if (running is not null)
        {
            SetEventRemainTime(running.Intervaltemplet);
            m_objRedDot.SetActive(CheckMissionCompleteEnable());
        }
    }

    static ZVMAssetName HomeOf(ZVMEventCollectionIndexTemplet running)
    {
        var asset = ZVMAssetName.ParseBundleName("", running.EventPrefabId ?? "").m_AssetName;
        return new(asset.ToLowerInvariant(), asset);
    }

    public static bool CheckMissionCompleteEnable() =>
        ZVCScenManager.CurrentUserData() is { } user
        && GetEventCollectionIndexTemplet() is { } running
        && running.MissionTabIds.Any(tab => user.m_MissionData.CheckCompletableMission(user, tab));

    void SetEventRemainTime(ZVMIntervalTemplet? interval)
    {
        ZVCUtil.SetGameobjectActive(m_lbRemainTime, interval is not null);
        if (interval is not null)
        {
            const string key = "SI_DP_REMAIN_TIME_STRING_EX_";
            var left = ZVCSynchronizedTime.GetTimeLeft(ZVCSynchronizedTime.ToUtcTime(interval.EndDate));
            m_lbRemainTime.Text =
                left.Days >= 1 ? GetString(key + "DAYS", left.Days)
                : left.Hours < 1 ? GetString(key + "MINUTES", Math.Max(left.Minutes, 1))
                : GetString(key + "HOURS", left.Hours);
        }
    }

    void OnClickEventModuleHome()
    {
        if (GetEventCollectionIndexTemplet() is not { } running)
        {
            Prompts.Tell("SI_MENU_EXCEPTION_EVENT_EXPIRED_POPUP", Object.Hide);
            return;
        }

        var home = HomeOf(running);
        var loaded = ZVCUIManager.GetInstance(home.m_BundleName, home.m_AssetName, OpenedUIOnly: false);
        (
            loaded is null ? ZVCUIModuleHome.MakeInstance(home.m_BundleName, home.m_AssetName) : loaded.GetInstance() as ZVCUIModuleHome
        )?.Open(running, 0);
    }
}
