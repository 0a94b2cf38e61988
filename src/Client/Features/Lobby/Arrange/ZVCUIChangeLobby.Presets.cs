namespace Veltrane.Client;

// Arrangements that the device keeps, each with a small picture.
public sealed partial class ZVCUIChangeLobby
{
    const int ThumbnailShare = 4;

    public List<ZVCUIComToggle> m_lstTglPreset = [];
    public ZVCUIComStateButton m_csbtnLoadPreset = null!;
    public ZVCUIComStateButton m_csbtnSavePreset = null!;

    int m_currentPresetIndex = -1;

    static string KeyOf(int index) => $"BACKGROUND_PRESET_{ZVCScenManager.CurrentUserData()?.m_UserUID}_{index}";

    static bool HasPreset(int index) => StoredSettings.Store.Has(KeyOf(index));

    static string GetPreviewThumbnailPath(int index) => Path.Combine(StartOptions.Current.DataFolder, KeyOf(index) + ".png");

    static ZVMBackgroundInfo? LoadPreset(int index) =>
        Army is { } army ? LobbyPresetText.DecodeBGInfo(StoredSettings.Store.GetString(KeyOf(index)), army) : null;

    void InitPresets()
    {
        foreach (var (index, toggle) in m_lstTglPreset.Index())
        {
            toggle.OnValueChanged.Add(isOn =>
            {
                if (isOn)
                {
                    SelectPreset(index);
                }
            });
        }

        ZVCUtil.SetBindFunction(m_csbtnLoadPreset, OnBtnLoadPreset);
        ZVCUtil.SetBindFunction(m_csbtnSavePreset, OnBtnSavePreset);
    }

    void ResetPresets()
    {
        m_lstTglPreset.ForEach(static toggle => toggle.Select(false, bForce: true));
        SelectPreset(-1);
    }

    void SelectPreset(int index)
    {
        m_currentPresetIndex = index;
        m_csbtnLoadPreset.SetLock(!HasPreset(index));
        m_csbtnSavePreset.SetLock(index < 0);
    }

    void OnBtnLoadPreset() => Ask("SI_PF_USER_INFO_LOBBY_CHANGE_PRESET_LOAD", TryLoadPreset);

    void OnBtnSavePreset()
    {
        if (HasPreset(m_currentPresetIndex))
        {
            Ask("SI_PF_USER_INFO_LOBBY_CHANGE_PRESET_SAVE", SavePreset);
        }
        else
        {
            SavePreset(m_currentPresetIndex);
        }
    }

    void Ask(string question, Action<int> onConfirm) =>
        ZVCUIPopupChangeLobbyPreview.Instance?.Open(
            m_currentPresetIndex,
            ZVCStringTable.GetString("SI_DP_CHANGE_LOBBY_PRESET_LOAD_CONFIRM_TITLE", m_currentPresetIndex + 1),
            GetPreviewThumbnailPath(m_currentPresetIndex),
            ZVCStringTable.GetString(question),
            onConfirm
        );

    void SavePreset(int index)
    {
        StoredSettings.Store.SetString(KeyOf(index), LobbyPresetText.EncodeBGInfo(m_currentBackgroundInfo));
        if (ZVCCamera.GetCamera() is { } camera)
        {
            var size = Screen.Size / ThumbnailShare;
            ZVCScreenCaptureUtility.CaptureCamera(camera, GetPreviewThumbnailPath(index), (int)size.X, (int)size.Y);
        }

        SelectPreset(index);
        Prompts.ReportText(ZVCStringTable.GetString("SI_DP_LOBBY_BACKGROUND_PRESET_SAVED", index + 1));
    }

    void TryLoadPreset(int index)
    {
        if (LoadPreset(index) is { } info)
        {
            SetBackgroundInfo(MakeZVMBackgroundInfo(info));
        }
    }
}
