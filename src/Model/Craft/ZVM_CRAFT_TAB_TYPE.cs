namespace Veltrane.Model;

public enum ZVM_CRAFT_TAB_TYPE
{
    MT_EQUIP,
    MT_LIMITBREAK,
    MT_MISC_EVENT_1,
    MT_MISC_EVENT_2,
    MT_MISC_EVENT_3,
    MT_MISC_1,
    MT_MISC_2,
    MT_MISC_3,
    MT_EQUIP_PRIVATE,
    MT_EQUIP_RELIC,
    MT_EQUIP_RAID,
    MT_SHIP,
}
