using System.Diagnostics;
using static Veltrane.Client.ZVM_NATIONAL_CODE;

namespace Veltrane.Client;

/// <summary>For developers: plays any cutscene, or runs through all that are listed and leaves what is wrong in the log.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CUTSCEN", "NUF_CUTSCEN_SIM_PREFAB", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUICutsceneSimViewer : SingleScreen<ZVCUICutsceneSimViewer>
{
    static readonly ZVM_NATIONAL_CODE[] languages =
    [
        NNC_KOREA,
        NNC_ENG,
        NNC_JAPAN,
        NNC_SIMPLIFIED_CHINESE,
        NNC_TRADITIONAL_CHINESE,
        NNC_THAILAND,
        NNC_VIETNAM,
    ];

    List<string> m_CurrentTempletList = [];
    ZVM_NATIONAL_CODE m_CurrLanguage;
    ZVM_NATIONAL_CODE playersLanguage;

    /// <summary>Its first entry stands for none.</summary>
    public Dropdown m_ddCutScenList = null!;
    public Dropdown m_ddLanguageList = null!;

    /// <summary>One for each <see cref="ZVC_CUTSCEN_TYPE"/>, in its order.</summary>
    public List<ZVCUIComToggle> m_lstTypeFilter = [];
    public InputField m_strIdFilter = null!;
    public ZVCUIComStateButton m_comBtnVaildateListString = null!;
    public ZVCUIComStateButton m_btnReload = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "컷신 시뮬레이터";

    public void Open()
    {
        m_CurrLanguage = playersLanguage = ZVCStringTable.GetNationalCode();
        m_ddLanguageList.Value = Math.Max(0, Array.IndexOf(languages, m_CurrLanguage));
        Filter();
        UIOpened();
    }

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);

    public override void CloseInternal()
    {
        ZVCUICutScenPlayer.LoadedInstance?.StopWithCallBack();
        ZVCStringTable.m_NationalCode = playersLanguage;
        ZVCCutScenManager.Init();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_ddLanguageList.Options = [.. languages.Select(ZVCStringTable.GetNationalPostfix)];
        m_ddLanguageList.Refresh();
        m_ddLanguageList.ValueChanged.Add(OnValueChangedLanguage);
        m_ddCutScenList.ValueChanged.Add(OnValueChanged);
        m_strIdFilter.ValueChanged.Add(_ => Filter());
        m_lstTypeFilter.ForEach(toggle => ZVCUtil.SetToggleValueChangedDelegate(toggle, _ => Filter()));
        ZVCUtil.SetBindFunction(m_comBtnVaildateListString, OnClickedValidateBtn);
        ZVCUtil.SetBindFunction(m_btnReload, OnClickReload);
        ZVCUtil.SetBindFunction(m_btnClose, OnBackButton);
    }

    static void PlayCutScen(string strID)
    {
        var player = ZVCUICutScenPlayer.Instance;
        player?.Skip();
        player?.Load(strID, bPreLoad: false);
        player?.Play(strID, 0);
    }

    void Filter()
    {
        var leftOut = m_lstTypeFilter.Index().Where(static one => !one.Item.m_bChecked).Select(static one => (ZVC_CUTSCEN_TYPE)one.Index);
        m_CurrentTempletList = ZVCCutScenManager.GetCutScenTempletStrIDList(leftOut.ToHashSet());
        ZVCCutScenManager.GetCutScenTempletStrIDListFilteringByStr(m_CurrentTempletList, m_strIdFilter.Text);
        (m_ddCutScenList.Options, m_ddCutScenList.Value) = (["-", .. m_CurrentTempletList], 0);
        m_ddCutScenList.Refresh();
    }

    void OnValueChanged(int index)
    {
        if (index > 0)
        {
            m_ddCutScenList.Value = 0;
            PlayCutScen(m_CurrentTempletList[index - 1]);
        }
    }

    void OnValueChangedLanguage(int index)
    {
        m_CurrLanguage = languages[index];
        OnClickReload();
    }

    void OnClickReload()
    {
        if (ZVCUICutScenPlayer.IsInstanceOpen)
        {
            ZVCPopupOKCancel.OpenOKBox("에러", "플레이 중에는 리로딩 불가능해요.");
            return;
        }

        ZVCStringTable.m_NationalCode = m_CurrLanguage;
        ZVCCutScenManager.Init();
        Filter();
    }

    void OnClickedValidateBtn()
    {
        Log.Info("Validation Start");
        var watch = Stopwatch.StartNew();
        try
        {
            foreach (var strID in m_CurrentTempletList)
            {
                PlayCutScen(strID);
                ZVCUICutScenPlayer.LoadedInstance?.ValidateBySimulate();
            }
        }
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            Log.Error($"Exception occurred. [{fault}]");
        }

        Log.Info("Validation End");
        Log.Info($"Validated Templet Count : {m_CurrentTempletList.Count}");
        Log.Info($"Validation Time : {watch.ElapsedMilliseconds} ms");
    }
}
