namespace Veltrane.Client;

/// <summary>What a row of a scripted scene does; <see cref="ZVCAnimationInstance"/> shows what its values mean.</summary>
public enum AnimationEventType
{
    NO_EVENT,
    FINISH_EVENT,
    ANIMATION_SPINE,
    ANIMATION_NAME_SPINE,
    ANIMATION_ANIMATOR,
    EFFECT_SPAWN,
    EFFECT_SPAWN_FOLLOW,
    SET_MOVE_SPEED,
    SET_POSITION,
    PLAY_SOUND,
    PLAY_EMOTION,
    SET_ABSOLUTE_MOVE_SPEED,
    INVERT_MODEL_X,
    INVERT_MODEL_X_BY_DIRECTION,
    FLIP_MODEL_X,
    OFFICE_CHAR_SHADOW,
}
