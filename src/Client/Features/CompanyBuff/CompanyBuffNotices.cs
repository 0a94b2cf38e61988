namespace Veltrane.Client;

/// <summary>Company buffs that come and go, as the player sees it.</summary>
public static class CompanyBuffNotices
{
    extension(ZVCCompanyBuff)
    {
        /// <summary>Adds a granted buff, or lets the same one run on.</summary>
        public static void UpsertCompanyBuffData(ZVMUserData userData, ZVMCompanyBuffData buff)
        {
            userData.AddCompanyBuff(buff);
            Announce(buff, gained: true);
        }

        /// <summary>Removes the buffs that have run out, and asks the server what is really in force.</summary>
        public static void RemoveExpiredBuffs(ZVMUserData userData)
        {
            var expired = userData.m_companyBuffDataList.FindAll(static buff => ZVCSynchronizedTime.IsFinished(buff.ExpireDate));
            if (expired.Count == 0)
            {
                return;
            }

            expired.ForEach(static buff => Announce(buff, gained: false));
            userData.m_companyBuffDataList.RemoveAll(expired.Contains);
            ZVCPacketSender.Send_ZVMPacket_REFRESH_COMPANY_BUFF_REQ();
            userData.CompanyBuffUpdated();
        }
    }

    internal static void Announce(ZVMCompanyBuffData buff, bool gained) => ZVCPopupMessageCompanyBuff.Instance?.Open(buff, gained);
}
