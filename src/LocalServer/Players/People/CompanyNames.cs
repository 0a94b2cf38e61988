namespace Veltrane.LocalServer;

/// <summary>What the made-up companies are called. The order is their uids': a new name goes to the end.</summary>
static class CompanyNames
{
    public static IReadOnlyList<string> All { get; } =
        """
                NightOwl TramDriver LampOil 밤산책 Kipper Moth_7 OldHarbour Semaphore 등대지기 Curfew RoofCat Ledger Foghorn
                Tidewatch 막차 LastFerry Quillon 은방울 Saltbox Marrow Tin_Soldier 새벽반 Bellbuoy Cobbler 물안개 Verdigris
                Pocketknife 골목대장 Halfpenny Ostler 초승달 Brinewood Corrigan 야간조 Sparrowhawk Dry_Dock 오르골 Fennimore
                Lockkeeper 잿빛우산 Underpass Magpie9 Cinderella_X 파란대문 Thimble Ropewalk 보온병 Gaslight Oxbow 은하수역
                Harrow Two_Spoons 전차소리 Marchpane Windlass 나침반 Petrichor Drizzle 젖은장화 Bosun_Kit Hatchling 유리구슬
                Quarterdeck Nettle 두번째달 Lanternjaw Copperhead 빨간목도리 Mothball Almanac 항구도시 Skerry Ninepins 솔방울
                Turnstile Gravel_Pit 종이배 Wickerman Saffron 다락방 Overcoat Longshore 겨울잠 Pennywhistle Bittern 모래시계
                Drawbridge Umber 먼동 Stovepipe Haberdash 작은북 Gooseberry Undertow 소금꽃 Plumbline Jackdaw 은색단추 Tarpaulin
                Cardamom 밤기차 Fishwife Old_Boots 파도소리 Bramble Counterweight 수요일 Lodestar Mildew 두부가게 Candlewick Rook_4
                Snowglobe 느린우체통 Rainbarrel Chimneypot 바람개비 Dovetail Marlinspike 호루라기 Elderflower Trolleybus 노란장갑
                Quicklime Sandpiper 옥상정원 Inkwell Hobnail 달빛창고 Freight_12 Peppercorn 휘파람 Shuttlecock Anvil_Sue 가로등
                Watermark Thistledown 회전목마 Bargepole Custard 조약돌 Sidecar Flintlock 낡은지도 Applecart Grindstone 일요일밤
                Whetstone Cloudberry 청동종 Matchbox Rivet_Girl 푸른기와 Lighterman Mandolin 첫눈 Signalbox Mudlark 도토리묵
                Starling Brass_Key 철길옆 Oatcake Moonshiner 비밀계단 Bellows Wharfinger 감자전 Featherbed Pilchard 안개주의보
                Cutlass_Ann Velveteen 서쪽부두 Clothespeg Fogbank 은수저 Hourglass Tugboat 오후네시 Nutmeg Scaffold 깡통로봇
                Barnacle_B Juniper 별사탕 Crowbar Quayside 손전등 Poppyseed Sledge 하얀그네 Ironmonger Dustjacket 늦은저녁
                Tallow Evenfall 동전지갑 Backgammon Lilypad 연필깎이 Treadmill Osprey 밀물썰물 Cornerstone Bluebottle 장마전선
                Parapet Honeycomb 뱃고동 Limestone Gatecrash 토요시장 Scullery Hawser 민들레 Cogwheel Elmtree_6 붉은벽돌
                Fireguard Buttermilk 천문대 Rucksack Northgate 잠수함 Lacework Pitchfork 고등어 Spyglass Treacle 여섯시반
                Wayfarer Doorstop 야간열차 Kestrel Coalhole 구름다리 Birdcage Mainspring 까치발 Sundial Halyard 유자차 Dogwatch
                Tapioca 열쇠구멍 Millrace Cobalt_J 외길 Paperweight Gantry 풍향계 Rushlight Skylark 마지막칸 Plover Undercroft
                작은우산 Greasepaint Cartwheel 모퉁이집 Lintel Sorrel 은행나무 Footbridge Marzipan 돌고래 Slipway Hopscotch
                밤바다 Cistern Larkspur 종점 Wheelhouse Bracken 새우튀김 Doldrums Pinafore 초록불 Gable Ragwort 항해일지
                Towpath Vinegar 우편함 Clapboard Silt 겨울밤 Wintergreen Tinderbox 안녕가로수 Pontoon
                Moonraker 조개껍질 Gullwing Ferryman_2 하늘다리 Rookery Salt_Lane 첫차손님
            """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
