namespace Veltrane.Client;

/// <summary>Where one player's emoticons appear, one at a time: a new one cuts the last one short.</summary>
public sealed class EmoticonSide : Component
{
    const string Playing = "BASE";

    /// <summary>Shows nothing.</summary>
    const string Ended = "BASE_END";

    readonly Dictionary<string, AnimationState> animations = [];
    readonly List<ZVCAssetInstanceData> instances = [];
    int soundID;

    public ZVCGameHudEmoticonComment m_Comment = null!;
    public SceneObject m_objAnimations = null!;

    public void PreLoadEmoticonAni(int emoticonID)
    {
        if (
            ZVMEmoticonTemplet.Find(emoticonID) is not { m_EmoticonType: ZVM_EMOTICON_TYPE.NET_ANI, m_EmoticonAssetName: var asset }
            || animations.ContainsKey(asset)
        )
        {
            return;
        }

        var instance = ZVCAssetResourceManager.OpenInstance<Layout>("AB_UI_ZVM_UI_" + asset, asset);
        if (instance?.m_Instant?.GetComponent<SkeletonGraphic>()?.State is not { } state)
        {
            Log.Error($"The emoticon {asset} has no skeleton");
            ZVCAssetResourceManager.CloseInstance(instance);
            return;
        }

        instance.m_Instant.SetParent(m_objAnimations, keepWorld: false);
        instance.m_Instant.Show();
        state.SetAnimation(0, Ended, loop: false);
        animations[asset] = state;
        instances.Add(instance);
    }

    public void Play(ZVMEmoticonTemplet emoticon)
    {
        StopAll();
        if (!string.IsNullOrWhiteSpace(emoticon.m_EmoticonSound))
        {
            soundID = ZVCSoundManager.PlaySound("AB_FX_UI_EMOTICON_" + emoticon.m_EmoticonSound, 1, 0, 0);
        }

        if (emoticon.m_EmoticonType == ZVM_EMOTICON_TYPE.NET_TEXT)
        {
            m_Comment.Play(emoticon.m_EmoticonID);
        }
        else if (animations.TryGetValue(emoticon.m_EmoticonAssetName, out var state))
        {
            state.SetAnimation(0, Playing, loop: false);
            state.AddAnimation(0, Ended, loop: false, 0);
        }
    }

    public void Clear()
    {
        instances.ForEach(static instance => ZVCAssetResourceManager.CloseInstance(instance));
        instances.Clear();
        animations.Clear();
    }

    protected override void OnFirstFrame() => m_Comment.SetEnableBtn(false);

    void StopAll()
    {
        if (soundID != 0)
        {
            ZVCSoundManager.StopSound(soundID);
            soundID = 0;
        }

        m_Comment.Stop();
        foreach (var state in animations.Values)
        {
            state.SetAnimation(0, Ended, loop: false);
        }
    }
}
