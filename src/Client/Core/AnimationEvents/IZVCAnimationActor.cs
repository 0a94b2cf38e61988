using System.Numerics;

namespace Veltrane.Client;

/// <summary>What a character has to offer to play a scripted scene.</summary>
public interface IZVCAnimationActor
{
    Animator? Animator { get; }

    /// <summary>Holds the small figure, and the effects that go along with it.</summary>
    SceneObject? SDParent { get; }

    /// <summary>The object that is moved and mirrored.</summary>
    SceneObject Transform { get; }

    void PlaySpineAnimation(string name, bool loop, float timeScale);

    void PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim, bool loop, float timeScale, bool bDefaultAnim);

    bool IsSpineAnimationFinished(ZVCASUIUnitIllust.eAnimation eAnim);

    bool IsSpineAnimationFinished(string name);

    /// <summary>The bone's position in the world.</summary>
    Vector3 GetBonePosition(string name);

    void PlayEmotion(string animName, float speed);

    bool CanPlaySpineAnimation(string name);

    bool CanPlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim);

    /// <summary>Only those who walk on a floor have one.</summary>
    void SetShadow(bool value) { }
}
