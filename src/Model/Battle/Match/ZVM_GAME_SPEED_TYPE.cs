/*
 * Values follow position, not the name: NGST_05 is 3, NGST_10 is 4.
 */
namespace Veltrane.Model;

public enum ZVM_GAME_SPEED_TYPE : byte
{
    NGST_1,
    NGST_2,
    NGST_3,
    NGST_05,
    NGST_10,
}
