namespace Veltrane.Client;

/// <summary>Shows a part of a layout only where the server or the data have switched its feature on.</summary>
public sealed class ZVCUIComTagConfirm : Component
{
    public List<TagInfo> tagInfo = [];

    /// <summary>Shows its object only where every tag is absent. Not with target objects.</summary>
    public bool applyAsIgnoreTag;

    public bool setTargetObject;
    public List<SceneObject> objActiveWhenConfirmed = [];
    public List<SceneObject> objActiveWhenDenied = [];

    public enum TagType
    {
        OpenTag,
        ContentTag,
    }

    public bool IsTagActivated() => tagInfo.TrueForAll(tag => IsSet(tag) ^ (applyAsIgnoreTag && !setTargetObject));

    protected override void OnActivated() =>
        Gate.Switch(IsTagActivated(), setTargetObject ? null : Object, objActiveWhenConfirmed, objActiveWhenDenied);

    static bool IsSet(TagInfo tag) =>
        tag.tagType == TagType.OpenTag
            ? ZVMOpenTagManager.IsOpened(tag.tagName)
            : string.IsNullOrWhiteSpace(tag.tagName) || ZVMContentsVersionManager.HasTag(tag.tagName);

    [LayoutRecord]
    public sealed class TagInfo
    {
        public TagType tagType;
        public string tagName = "";
    }
}
