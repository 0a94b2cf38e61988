namespace Veltrane.Client;

public sealed partial class ZVCOfficeBuilding
{
    // TODO(ZVCOfficeCharacter): on entering some sit already, some talk
    void PlayInteractionOnEnter() { }

    public void TouchFurniture(long uid) => m_dicFuniture.GetValueOrDefault(uid)?.OnTouchReact();
}
