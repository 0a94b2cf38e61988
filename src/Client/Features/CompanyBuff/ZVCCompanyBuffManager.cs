namespace Veltrane.Client;

/// <summary>Looks once a second for company buffs that have run out.</summary>
public static class ZVCCompanyBuffManager
{
    const float BUFF_REFRESH_INTERVAL = 1;

    static float s_fRefreshBuffTimer;

    public static void Update(float deltaTime)
    {
        s_fRefreshBuffTimer += deltaTime;
        if (s_fRefreshBuffTimer <= BUFF_REFRESH_INTERVAL)
        {
            return;
        }

        s_fRefreshBuffTimer = 0;
        RefreshBuffList();
    }

    public static void RefreshBuffList()
    {
        if (ZVCScenManager.CurrentUserData() is { } userData)
        {
            ZVCCompanyBuff.RemoveExpiredBuffs(userData);
        }
    }
}
