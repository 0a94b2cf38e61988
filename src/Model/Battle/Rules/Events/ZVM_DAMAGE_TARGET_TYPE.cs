/*
 * Lists whom damage may hit; NDTT_INVALID is 0, so unset fields hold it.
 */
namespace Veltrane.Model;

public enum ZVM_DAMAGE_TARGET_TYPE
{
    NDTT_INVALID,
    NDTT_ENEMY,
    NDTT_MY_TEAM,
    NDTT_MY_TEAM_NOT_SELF,
    NDTT_ALL,
    NDTT_ALL_NOT_SELF,
    NDTT_SELF_ONLY,
}
