namespace Veltrane.Model.Tests;

public class ZVMObjectPoolTests
{
    sealed class Thing : ZVMObjectPoolData
    {
        public int Opened { get; private set; }

        public bool Fails { get; init; }

        public override bool LoadComplete() => !Fails;

        public override void Open() => Opened++;
    }

    sealed class ThingPool : ZVMObjectPool
    {
        public int Created { get; private set; }

        public int Failures { get; set; }

        public override ZVMObjectPoolData CreateNewObj(ZVM_OBJECT_POOL_TYPE typeT, string bundleName, string name, bool bAsync)
        {
            Created++;
            return new Thing
            {
                m_ZVM_OBJECT_POOL_TYPE = typeT,
                m_ObjectPoolBundleName = bundleName,
                m_ObjectPoolName = name,
                Fails = Failures-- > 0,
            };
        }
    }

    readonly ThingPool _pool = new();

    [Fact]
    public void Objects_come_back_under_their_own_names()
    {
        _pool.Init();
        Assert.Equal((500, 500), (_pool.ObjectCount, _pool.Created));

        var effect = Open("fx", "hit")!;
        _pool.CloseObj(effect);
        _pool.CloseObj(effect);
        Assert.Equal(501, _pool.ObjectCount);
        Assert.NotSame(effect, Open("fx", "miss"));
        Assert.Same(effect, Open("fx", "hit"));
        Assert.Equal(2, effect.Opened);
        Assert.NotSame(effect, Open("fx", "hit"));

        effect.m_bUnloadable = true;
        _pool.CloseObj(effect);
        _pool.Unload();
        Assert.Equal(500, _pool.ObjectCount);
    }

    [Fact]
    public void A_load_gets_a_second_try()
    {
        using var log = new LogLines();
        _pool.Failures = 1;
        Assert.True(Open("fx", "hit")!.m_bIsLoaded);
        _pool.Failures = 2;
        Assert.Null(Open("fx", "hit"));
        Assert.Equal(["LoadComplete 실패 [m_ObjectPoolBundleName :fx] m_ObjectPoolName:hit"], log.Errors);
    }

    [Fact]
    public void Background_loads_count_as_progress()
    {
        Assert.Equal(1, _pool.GetLoadProgress());
        var thing = (Thing)_pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, "fx", "hit", true)!;
        Assert.Equal((0, 0f, false), (thing.Opened, _pool.GetLoadProgress(), _pool.IsLoadComplete()));

        thing.m_bUnloadable = true;
        _pool.CloseObj(thing);
        _pool.Unload();
        Assert.Equal(1, _pool.ObjectCount);
    }

    Thing? Open(string bundle, string name) => (Thing?)_pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, bundle, name, false);
}
