namespace Veltrane.Client;

/// <summary>Keeps the heartbeat going from a task of its own while a publisher's overlay holds up the frames, as some phones' do.</summary>
public sealed class ZVCHeartbeatSupporter
{
    const float DeactivateThresholdSec = 3;

    static readonly TimeSpan wakeInterval = TimeSpan.FromSeconds(20);

    readonly ZVMPacket_HEART_BIT_REQ request = new();
    volatile bool isActivated;
    float activationDeltaTime;
    long lastSequence;
    Task? heartBitTask;

    public static ZVCHeartbeatSupporter Instance { get; } = new();

    public static bool NeedToSupport =>
        OperatingSystem.IsAndroid()
        && (
            ZVMContentsVersionManager.HasCountryTag(CountryTagType.CHN)
            || ZVMContentsVersionManager.HasCountryTag(CountryTagType.SEA)
            || ZVMContentsVersionManager.HasCountryTag(CountryTagType.TWN)
        );

    public bool IsActivated => isActivated;

    /// <summary>Called when an overlay opens.</summary>
    public void StartSupport() => (isActivated, activationDeltaTime) = (true, 0);

    public void EndSupport() => (isActivated, activationDeltaTime) = (false, 0);

    /// <summary>Every frame. Frames that run again end the support soon, even when nobody calls <see cref="EndSupport"/>.</summary>
    public void Update(ZVCConnectBase game)
    {
        if (NeedToSupport)
        {
            KeepTaskAlive(game);
        }

        if (!isActivated)
        {
            return;
        }

        activationDeltaTime += Time.UnscaledDelta;
        if (activationDeltaTime > DeactivateThresholdSec)
        {
            isActivated = false;
        }
    }

    /// <summary>Sends a heartbeat when nothing was sent since the last wake.</summary>
    public void Wake(ZVCConnectBase game)
    {
        if (!isActivated)
        {
            return;
        }

        if (game.SendSequence != lastSequence)
        {
            lastSequence = game.SendSequence;
            return;
        }

        request.time = DateTime.Now.Ticks;
        game.RawSend(request);
    }

    void KeepTaskAlive(ZVCConnectBase game)
    {
        if (heartBitTask is { IsCompleted: false })
        {
            return;
        }

        if (heartBitTask == null)
        {
            Log.Info("[HeartBit] create thread");
        }
        else
        {
            Log.Warn("[HeartBit] thread is dead. create new thread.");
        }

        heartBitTask = Task.Run(() => Run(game));
    }

    async Task Run(ZVCConnectBase game)
    {
        try
        {
            while (true)
            {
                await Task.Delay(wakeInterval);
                Wake(game);
            }
        }
        catch (Exception exception)
        {
            Log.Error(exception.Message);
        }
    }
}
