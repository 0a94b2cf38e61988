/*
 * Sets out the permission requests of an edition, which must implement the camera request, while
 * the other methods do nothing unless overridden.
 */
namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>What the player has to allow.</summary>
    public abstract class ZVCPMPermission
    {
        public virtual void Init() { }

        public abstract void RequestCameraPermission(OnComplete? dOnComplete);

        public virtual void CheckCameraPermission() { }

        public virtual void RequestAppTrackingPermission() { }

        public virtual void RequestTerm(OnComplete? dOnComplete) { }
    }
}
