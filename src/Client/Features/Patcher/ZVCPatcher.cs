/*
 * Holds the widgets of the patch screen, turns progress numbers into bar and text, and starts the
 * run. BeginPatch wraps ProcessPatch and shows the error if it fails. A widget that the layout
 * leaves out is ignored when set and reads as 0 or as empty text. The wish for a full file check
 * lies in the stored settings, so it outlasts a restart until the next run takes it up.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The patch screen, and the driver of a patch run: checks program and data, asks the player, follows the download. The layout may
/// leave out any part of the screen.
/// </summary>
public sealed partial class ZVCPatcher : Component
{
    public const string PATCH_INTERGRITY_CHECK_KEY = "PatchIntegrityCheck";

    public Slider? sdProgressBar;
    public Label? lbNoticeText;
    public Label? lbProgressText;
    public Label? lbDebugProgressText;

    /// <summary>Shows which servers these are.</summary>
    public Label? lbVersionCode;
    public Label? lbAppVersion;
    public Label? lbProtocolVersion;

    /// <summary>A hint during the download, and the prompt to begin after it.</summary>
    public Label? lbCanDownloadBackground;

    /// <summary>A still, wherever no film plays.</summary>
    public SceneObject? m_objFallbackBG;
    public ZVCUIComToggle? m_ctglIntegrityCheck;
    public Label? lbIntegrityCheck;
    public ZVCUIComClick? evtBackground;

    /// <summary>
    /// Set by the click handler from OnCreated. WaitForTouch clears it first, so a click from
    /// before the prompt does not count.
    /// </summary>
    bool m_bBGTouch;

    public float ProgressBarValue
    {
        get => sdProgressBar?.Value ?? 0;
        set => sdProgressBar?.Value = value;
    }

    public string NoticeText
    {
        set => lbNoticeText?.Text = value;
    }

    public string ProgressText
    {
        get => lbProgressText?.Text ?? "";
        set => lbProgressText?.Text = value;
    }

    public string DebugText
    {
        get => lbDebugProgressText?.Text ?? "";
        set => lbDebugProgressText?.Text = value;
    }

    public string VersionText
    {
        get => lbVersionCode?.Text ?? "";
        set => lbVersionCode?.Text = value;
    }

    public string AppVersionText
    {
        get => lbAppVersion?.Text ?? "";
        set => lbAppVersion?.Text = value;
    }

    public string ProtocolVersionText
    {
        get => lbProtocolVersion?.Text ?? "";
        set => lbProtocolVersion?.Text = value;
    }

    /// <summary>The next patch run reads all files and compares them with the manifest.</summary>
    public static bool IsIntegrityCheckReserved() =>
        StoredSettings.Store.GetInt(PATCH_INTERGRITY_CHECK_KEY) == 1 || ZipBundleLoader.HasMetDamage;

    public static void ReserveIntegrityCheck(bool value)
    {
        // Forgotten in both cases: with true the stored key takes over from it, and with false
        // neither reason for a check remains.
        ZipBundleLoader.HasMetDamage = false;
        if (value)
        {
            StoredSettings.Store.SetInt(PATCH_INTERGRITY_CHECK_KEY, 1);
        }
        else
        {
            StoredSettings.Store.Delete(PATCH_INTERGRITY_CHECK_KEY);
        }

        // Written at once, so that the choice is kept even if the program ends soon after.
        StoredSettings.Store.Save();
    }

    public void StartPatch() => StartRoutine(BeginPatch());

    public IEnumerator BeginPatch()
    {
        // ProcessPatch runs as a routine of its own, so that an exception in it ends up in Fault
        // and can be shown to the player.
        var patch = this.StartRoutine<bool>(ProcessPatch(), out var running);
        yield return running;
        if (patch.Fault is { } fault)
        {
            ZVCPatcherManager.GetPatcherManager()?.ShowError(fault);
        }
    }

    public void OnIntegrityCheckProgress(int fileCount, int totalCount)
    {
        // A total of 0 would make the division NaN, so the notice stays as it is. One of three
        // files shows as 33.33%, with the decimal sign of the current culture.
        if (totalCount != 0)
        {
            NoticeText = $"{Text("INTEGRITY_CHECK")} ({Percent((float)fileCount / totalCount)})";
        }
    }

    public void OnFileDownloadProgressTotal(long currentByte, long maxByte)
    {
        // Nothing to download counts as done: 0 of 0 bytes fills the bar.
        ProgressBarValue = maxByte == 0 ? 1 : (float)currentByte / maxByte;
        ProgressText = Percent(ProgressBarValue);
    }

    protected override void OnCreated()
    {
        AppVersionText = ZVCUtilString.GetAppVersionText();
        ProtocolVersionText = ZVCUtilString.GetProtocolVersionText();
        lbDebugProgressText?.Object.Hide();
        if (m_ctglIntegrityCheck is { } toggle)
        {
            // With a check already reserved there is nothing left to choose, so the toggle is
            // hidden.
            toggle.Object.SetActive(!IsIntegrityCheckReserved());
            // Clears earlier handlers, so that one change makes one reservation.
            toggle.OnValueChanged.RemoveAll();
            toggle.OnValueChanged.Add(ReserveIntegrityCheck);
        }

        evtBackground?.PointerClick.Add(() => m_bBGTouch = true);
        // Stays hidden until WaitForTouch shows it, so that it takes no clicks during the patch.
        evtBackground?.Object.Hide();
    }

    protected override void OnFirstFrame() => Object.LocalPosition = Vector3.Zero;

    static string Percent(float part) => string.Format(CultureInfo.CurrentCulture, "{0:0.00%}", part);

    /// <summary>
    /// Callers give the key without its prefix: "RETRY" looks up "SI_DP_PATCHER_RETRY".
    /// </summary>
    static string Text(string key, params object?[] values) => ZVCStringTable.GetString("SI_DP_PATCHER_" + key, values);
}
