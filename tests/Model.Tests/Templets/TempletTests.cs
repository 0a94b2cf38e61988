/*
 * Checks how rows of Lua scripts reach the typed containers, and what is logged when a row, file
 * or key is bad. A test writes its scripts into _scripts, which the constructor makes the Lua
 * source, loads a container and compares its rows with the lines in _log. Containers and the Lua
 * source are static and outlive a test, while xUnit builds a new instance of the class for each
 * one. Dispose therefore drops the Item container and puts an empty source back; a test that fills
 * other containers has to drop them itself.
 */
namespace Veltrane.Model.Tests;

public sealed class TempletTests : IDisposable
{
    sealed class Item(int key, string name) : IZVMTemplet
    {
        public int Key => key;

        public string Name => name;

        /// <summary>
        /// Null tells the loader that the row has no id; it then logs the row as left out and goes
        /// on. A missing name is no fault.
        /// </summary>
        public static Item? LoadFromLUA(ZVMLua lua)
        {
            var key = 0;
            return lua.GetData("id", ref key) ? new(key, lua.GetString("name", "")) : null;
        }

        public void Join() { }

        /// <summary>
        /// For a row loaded from a file, the container's pass adds where it came from, as in "5 is
        /// bad filename:A T key:5".
        /// </summary>
        public void Validate() => ZVMTempletError.Add($"{key} is bad");
    }

    [SkipDerivedClassJoin]
    class Skipped(Action<string> report) : IZVMTempletEx
    {
        public int Key => 1;

        public virtual void Join() => report("join");

        public void PostJoin() => report("post-join");

        public void Validate() => report("validate");
    }

    /// <summary>
    /// Has no mark of its own, so it shows that the mark on the base class holds here too.
    /// </summary>
    sealed class DerivedFromSkipped(Action<string> report) : Skipped(report);

    readonly LogLines _log = new();
    readonly ScriptTexts _scripts = new();

    public TempletTests() => ZVMLua.Source = _scripts;

    public void Dispose()
    {
        ZVMTempletContainer<Item>.Drop();
        ZVMLua.Source = new ScriptTexts();
        _log.Dispose();
    }

    [Fact]
    public void Rows_load_in_order_up_to_the_first_gap()
    {
        // Row 3 has no id and is skipped with an error, so 9 still loads. The 7 is not a table and
        // ends the list, so id 1 behind it is not read.
        _scripts["A"] = "T = { {id=5,name='x'}, {id=2,name='y'}, {name='no id'}, {id=9,name='z'}, 7, {id=1} }";
        ZVMTempletContainer<Item>.Load("AB_SCRIPT", "A", "T", Item.LoadFromLUA, item => item.Name);
        Assert.Equal([5, 2, 9], ZVMTempletContainer<Item>.Values.Select(item => item.Key));
        Assert.Equal(2, ZVMTempletContainer<Item>.Find("y")?.Key);
        Assert.Equal("z", ZVMTempletContainer<Item>.Find(9)?.Name);
        Assert.Equal(5, ZVMTempletContainer<Item>.Find(item => item.Key > 1)?.Key);
        Assert.Null(ZVMTempletContainer<Item>.Find(1));
        Assert.Equal(["[Item] row left out, no id. filename:A T[3]"], _log.Errors);

        ZVMTempletContainer<Item>.Validate();
        // Index 0 still holds the line about the row without an id.
        Assert.Equal("5 is bad filename:A T key:5", _log.Errors[1]);
    }

    [Fact]
    public void A_key_that_repeats_in_a_file_leaves_no_rows_and_is_named()
    {
        _scripts["A"] = "T = { {id=5}, {id=7}, {id=5}, {id=7}, {id=9} }";
        ZVMTempletContainer<Item>.Load("AB_SCRIPT", "A", "T", Item.LoadFromLUA);
        Assert.False(ZVMTempletContainer<Item>.HasValue);
        // Row 3 is the first to repeat a key, hence T[3] and key 5; the list at the end names both
        // repeated keys.
        Assert.Equal(
            ["[Item] tableName:T exception:the id repeats that of another row. filename:A T[3] key:5 중복키목록:5, 7"],
            _log.Errors
        );
    }

    [Fact]
    public void A_key_that_repeats_across_files_ends_the_load_and_keeps_the_old_rows()
    {
        _scripts["A"] = "T = { {id=1} }";
        _scripts["B"] = "T = { {id=2}, {id=1} }";
        ZVMTempletContainer<Item>.Load("AB_SCRIPT", "A", "T", Item.LoadFromLUA);
        // B repeats id 1 of A, and the exception leaves the container as the first load filled it:
        // id 2 is not there either.
        Assert.Throws<DuplicateKeyException>(() => ZVMTempletContainer<Item>.Load("AB_SCRIPT", ["A", "B"], "T", Item.LoadFromLUA));
        Assert.Equal(["[Item] table cotnains duplicate key. fileName:B tableName:T"], _log.Errors);
        Assert.Equal([1], ZVMTempletContainer<Item>.Keys);
    }

    [Fact]
    public void Repeated_keys_count_as_errors_and_the_first_row_stays()
    {
        _scripts["A"] = "T = { {id=1,name='old'}, {id=2,name='old'} }";
        _scripts["B"] = "T = { {id=2,name='new'}, {id=3,name='new'} }";
        ZVMTempletContainer<Item>.Load("AB_SCRIPT", "A", "T", Item.LoadFromLUA, item => item.Name);
        // Both rows are named 'old'. That costs one error and all string keys, but the rows
        // themselves stay.
        Assert.Equal(1, NewErrors());
        Assert.Empty(ZVMTempletContainer<Item>.StrKeys);

        ZVMTempletContainer<Item>.TryAppend("AB_SCRIPT", "B", "T", Item.LoadFromLUA);
        Assert.Equal(1, NewErrors());
        Assert.Equal(["old", "old", "new"], ZVMTempletContainer<Item>.Values.Select(item => item.Name));

        // Key 3 came in with B, so this row is refused and logged, and Find still gives "new".
        ZVMTempletContainer<Item>.Add(new(3, "other"));
        Assert.Equal(2, NewErrors());
        Assert.Equal("new", ZVMTempletContainer<Item>.Find(3)?.Name);
        Assert.Equal(_counted, _log.Errors.Count);
    }

    [Fact]
    public void A_missing_file_or_table_is_reported_and_everything_else_loads()
    {
        _scripts["A"] = "T = { {id=1} }";
        ZVMTempletContainer<Item>.Load("AB_SCRIPT", "A", "U", Item.LoadFromLUA);
        Assert.Equal(["[Item] lua table open fail. fileName:A tableName:U"], _log.Errors);
        ZVMTempletContainer<Item>.Load("AB_SCRIPT", "B", "T", Item.LoadFromLUA);
        Assert.Equal("[Item] lua file loading fail. assetName:AB_SCRIPT fileName:B", _log.Errors[^1]);
        ZVMTempletContainer<Item>.Load("AB_SCRIPT", "A", "T", Item.LoadFromLUA);
        Assert.True(ZVMTempletContainer<Item>.HasValue);
    }

    [Fact]
    public void Groups_keep_the_order_of_keys_and_rows()
    {
        _scripts["A"] = "T = { {id=2,name='a'}, {id=1,name='b'}, {id=2,name='c'} }";
        var groups = ZVMTempletLoader<Item>.LoadReadOnlyGroup("AB_SCRIPT", "A", "T", Item.LoadFromLUA);
        // Key 2 comes first because its first row does, and a repeated key is no error in a group.
        Assert.Equal(["2:ac", "1:b"], groups!.Select(group => $"{group.Key}:{string.Concat(group.Value.Select(item => item.Name))}"));
    }

    [Fact]
    public void A_pass_reaches_every_container_that_is_not_marked()
    {
        var reports = new List<string>();
        ZVMTempletContainer<Skipped>.Add(new(reports.Add));
        ZVMTempletContainer<DerivedFromSkipped>.Add(new(reports.Add));
        ZVMTempletContainer<Item>.Add(new(5, "x"));
        ZVCTempletContainerUtil.InvokeJoin();
        ZVCTempletContainerUtil.InvokePostJoin();
        ZVCTempletContainerUtil.InvokeValidate();
        Assert.Equal(["5 is bad"], _log.Errors);
        Assert.Empty(reports);

        ZVCTempletContainerUtil.InvokeDrop();
        Assert.False(ZVMTempletContainer<Item>.HasValue);
        Assert.True(ZVMTempletContainer<Skipped>.HasValue);
        // InvokeDrop passes over marked types, so their rows would stay for later tests.
        ZVMTempletContainer<Skipped>.Drop();
        ZVMTempletContainer<DerivedFromSkipped>.Drop();
    }

    int _counted;

    /// <summary>
    /// Gives the errors logged since the last call and moves the mark, so a second call in the same
    /// step would give 0.
    /// </summary>
    int NewErrors()
    {
        var before = _counted;
        _counted = _log.Errors.Count;
        return _counted - before;
    }
}
