namespace Veltrane.Client;

/// <summary>For developers: every row of the voice table, with the chosen unit's recording of it.</summary>
[ScreenLayout("AB_UI_VOICE_LIST", "NUF_VOICE_LIST_PREFAB", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIVoiceListDev : SingleScreen<ZVCUIVoiceListDev>
{
    readonly Dictionary<string, ZVCUISlot> dicUnit = [];
    readonly List<VoiceItem> listVoiceItem = [];
    string currentUnitStrID = "";

    /// <summary>Templates, each in the list that its copies go to.</summary>
    public ZVCUISlot m_pfbUnit = null!;
    public SceneObject m_pfbVoice = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "VOICE";

    public void Open()
    {
        ZVCSoundManager.StopMusic();
        UIOpened();
    }

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnClose, OnBackButton);
        ZVCUIVoiceManager.GetTemplets().ForEach(AddVoice);
        foreach (var unit in ZVMTempletContainer<ZVMUnitTempletBase>.Values)
        {
            if (unit is { m_bExistVoiceBundle: true, m_ZVM_UNIT_STYLE_TYPE: not ZVM_UNIT_STYLE_TYPE.NUST_TRAINER })
            {
                var slot = dicUnit[unit.m_UnitStrID] = CopyOf(m_pfbUnit.Object).GetComponent<ZVCUISlot>()!;
                slot.Init();
                slot.SetData(ZVCUISlot.SlotData.MakeUnitData(unit.m_UnitID, 1), onClick: (_, _) => Choose(unit.m_UnitStrID));
            }
        }
    }

    static SceneObject CopyOf(SceneObject template)
    {
        var copy = template.Copy(template.Parent);
        copy.Show();
        return copy;
    }

    void AddVoice(ZVCVoiceTemplet row)
    {
        var line = CopyOf(m_pfbVoice);
        line.Find("Type")!.GetComponent<Label>()!.Text = row.Type.ToString()["VT_".Length..];
        var item = new VoiceItem(row, line.Find("FileName")!.GetComponent<Label>()!, line.GetComponentBelow<ZVCUIComStateButton>(true)!);
        ZVCUtil.SetBindFunction(
            item.Button,
            () => ZVCUIVoiceManager.PlayOnUI(currentUnitStrID, 0, row.FileName, row.Volume, VOICE_BUNDLE.UNIT)
        );
        listVoiceItem.Add(item);
    }

    void Choose(string unitStrID)
    {
        Log.Debug($"unit : {unitStrID}");
        dicUnit.GetValueOrDefault(currentUnitStrID)?.SetSelected(false);
        dicUnit[currentUnitStrID = unitStrID].SetSelected(true);
        foreach (var (row, fileName, button) in listVoiceItem)
        {
            var exists = ZVCUIVoiceManager.CheckAsset(unitStrID, 0, row.FileName, VOICE_BUNDLE.UNIT);
            fileName.Text = exists ? row.FileName : "없음";
            button.Object.SetActive(exists);
        }
    }

    sealed record VoiceItem(ZVCVoiceTemplet Row, Label FileName, ZVCUIComStateButton Button);
}
