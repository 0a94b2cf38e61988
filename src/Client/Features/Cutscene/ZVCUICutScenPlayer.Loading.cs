using System.Collections;

namespace Veltrane.Client;

// All that a cutscene names is opened before its first cut.
public sealed partial class ZVCUICutScenPlayer
{
    readonly List<ZVCAssetResourceData> m_listZVCAssetResourceData = [];

    /// <summary>Afterwards the scene's own music plays again.</summary>
    public void LoadAndPlay(string strID, int stageID, CutScenCallBack? callback = null, bool bAsync = true)
    {
        ZVMPopUpBox.OpenWaitBox();
        ZVCScenManager.GetScenManager()?.StartRoutine(Process());

        IEnumerator Process()
        {
            UnLoad();
            Load(strID, bAsync);
            yield return Wait.Until(ZVCAssetResourceManager.IsLoadEnd);
            if (bAsync)
            {
                ZVCResourceUtility.SwapResource();
            }

            ZVMPopUpBox.CloseWaitBox();
            if (!IsDestroyed)
            {
                Play(strID, stageID, Over);
            }
        }

        void Over()
        {
            ZVCSoundManager.StopAllSound();
            ZVCSoundManager.PlayScenMusic();
            callback?.Invoke();
        }
    }

    /// <param name="bPreLoad">In the background, for the next <see cref="ZVCResourceUtility.SwapResource"/>.</param>
    public void Load(string strID, bool bPreLoad = true)
    {
        Log.Debug($"Cutscene {strID} {(bPreLoad ? "Preloading" : "loading")}");
        var cuts = ZVCCutScenManager.GetCutScenTemple(strID)?.m_listCutTemplet ?? [];
        foreach (var illustration in Named(cuts.Select(static cut => ZVCCutScenManager.FindCharacter(cut.m_CharStrID)?.m_PrefabStr ?? "")))
        {
            ZVCResourceUtility.CloseSpineIllust(ZVCResourceUtility.OpenSpineIllustWithManualNaming(illustration, bPreLoad));
        }

        foreach (var sound in Named(cuts.SelectMany(static cut => cut.Sounds)))
        {
            Keep(ZVCAssetResourceManager.OpenResource<AudioClip>(sound, bPreLoad));
        }

        foreach (
            var layout in Named(
                cuts.Where(static cut => cut is { m_bGameObjectBGType: true, HasBackground: true }).Select(static cut => cut.m_BGFileName)
            )
        )
        {
            Load<Layout>(new ZVMAssetName(layout, layout), bPreLoad);
        }

        foreach (var picture in cuts.SelectMany(CutPictures.Of).Distinct())
        {
            Load<Sprite>(picture, bPreLoad);
        }

        static IEnumerable<string> Named(IEnumerable<string> names) => names.Where(static name => name.Length > 0).Distinct();
    }

    public void UnLoad()
    {
        Log.Debug("Cutscene unloading");
        CutPictures.CloseAll(m_listZVCAssetResourceData);
    }

    void Load<T>(ZVMAssetName name, bool bPreLoad)
        where T : class
    {
        if (bPreLoad)
        {
            ZVCResourceUtility.LoadAssetResourceTemp<T>(name);
        }
        else
        {
            Keep(ZVCAssetResourceManager.OpenResource<T>(name));
        }
    }

    void Keep(ZVCAssetResourceData? resource)
    {
        if (resource is not null)
        {
            m_listZVCAssetResourceData.Add(resource);
        }
    }
}
