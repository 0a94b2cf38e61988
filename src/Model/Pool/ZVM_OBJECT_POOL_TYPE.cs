namespace Veltrane.Model;

/// <summary>The kinds of pooled objects: up to the buffs the model's own, the others the client's.</summary>
public enum ZVM_OBJECT_POOL_TYPE
{
    NOPT_INVALID = 0,
    NOPT_ZVMGameUnitRespawnData = 1,
    NOPT_ZVMStateCoolTime = 2,
    NOPT_ZVMTimeStamp = 3,
    NOPT_ZVMDamageInst = 4,
    NOPT_ZVMDamageEffect = 5,
    NOPT_ZVMBuffData = 6,
    NOPT_ZVCDamageEffect = 7,
    NOPT_ZVCASMaterial = 8,
    NOPT_ZVCASLensFlare = 9,
    NOPT_ZVCASUnitSprite = 10,
    NOPT_ZVCASUnitSpineSprite = 11,
    NOPT_ZVCASUnitViewerSpineSprite = 12,
    NOPT_ZVCASUnitShadow = 13,
    NOPT_ZVCASUnitMiniMapFace = 14,
    NOPT_ZVCASUISpineIllust = 15,
    NOPT_ZVCASEffect = 16,
    NOPT_ZVCASDangerChargeUI = 17,
    NOPT_ZVCUnitClient = 18,
    NOPT_ZVCUnitViewer = 19,
    NOPT_ZVCEffectReserveData = 20,
}
