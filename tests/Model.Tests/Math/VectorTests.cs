/*
 * Checks the vector, colour, range, matrix and Bezier types, partly on plain numbers and partly as
 * they are read from Lua tables. For the reading tests a ZVMLua runs a script and opens the table
 * t, and LoadFromLua then fills an existing value from one key. What that value held before
 * matters, since entries that the table lacks keep it.
 */
namespace Veltrane.Model.Tests;

public class VectorTests
{
    [Fact]
    public void Vectors_calculate_by_component()
    {
        var v = new ZVMVector2(3, 4);
        v.Normalize();
        Assert.Equal(new(0.6f, 0.8f), v);
        // A zero vector has no direction; it must stay zero, not turn into NaN by a division by
        // its length.
        var zero = new ZVMVector3();
        zero.Normalize();
        Assert.Equal(default, zero);
        Assert.Equal(new(0, 0, 1), ZVMVector3.Vec3Cross(out _, new(1, 0, 0), new(0, 1, 0)));
        // Division by zero follows the floating point rules and gives infinity, not an exception.
        Assert.Equal(new(float.PositiveInfinity, float.PositiveInfinity), new ZVMVector2(1, 2) / 0);
        Assert.Equal(32, ZVMVector3.Vec3Dot(new(1, 2, 3), new(4, 5, 6)));
    }

    [Fact]
    public void Vectors_and_colours_keep_what_a_table_leaves_out()
    {
        using var lua = new ZVMLua();
        lua.DoString("t = { v = {5}, c = {0.5, 0.25}, { 1, 2, 3 } }");
        lua.OpenTable("t");
        var v = new ZVMVector3(1, 2, 3);
        // A missing key also counts as success and changes nothing, so the result cannot tell
        // whether the key was there.
        Assert.True(v.LoadFromLua(lua, "v") && v.LoadFromLua(lua, "none"));
        Assert.Equal(new(5, 2, 3), v);
        // An integer key picks the unnamed entry {1, 2, 3} of t.
        v.LoadFromLua(lua, 1);
        Assert.Equal(new(1, 2, 3), v);
        var color = new ZVMColor();
        color.LoadFromLua(lua, "c");
        Assert.Equal((0.5f, 0.25f, 1, 1), (color.r, color.g, color.b, color.a));
    }

    [Fact]
    public void Ranges_are_read_as_numbers_or_pairs_and_mended()
    {
        using var log = new LogLines();
        using var lua = new ZVMLua();
        lua.DoString("t = { a = 2.5, b = {3, 1}, c = {{5, 1}, {4, 2}}, d = {0.5, {0.2, 0.8}, 1, 1}, i = {1, 3} }");
        lua.OpenTable("t");
        var range = new ZVMMinMaxFloat();
        Assert.True(range.LoadFromLua(lua, "a"));
        Assert.Equal((2.5f, 2.5f), (range.m_Min, range.m_Max));
        // The bounds are the wrong way round: the call returns false and logs, but leaves a usable
        // range by raising the maximum to 3.
        Assert.False(range.LoadFromLua(lua, "b"));
        Assert.Equal((3f, 3f), (range.m_Min, range.m_Max));
        var plane = new ZVMMinMaxVec2();
        Assert.False(plane.LoadFromLua(lua, "c"));
        // X is mended from (5, 1) to (5, 5), while Y keeps the 4 and 2 that were read; only X is
        // logged.
        Assert.Equal((5f, 5f, 4f, 2f), (plane.m_MinX, plane.m_MaxX, plane.m_MinY, plane.m_MaxY));
        var channels = new ZVMMinMaxRGBA();
        Assert.True(channels.LoadFromLua(lua, "d"));
        // A plain number serves as both ends of a channel, a pair gives them separately.
        Assert.Equal((0.5f, 0.5f, 0.2f, 0.8f), (channels.m_MinR, channels.m_MaxR, channels.m_MinG, channels.m_MaxG));
        Assert.Equal(["m_Min > m_Max Key: b", "m_MinX > m_MaxX Key: c"], log.Errors);

        var whole = new ZVMMinMaxInt();
        Assert.True(whole.LoadFromLua(lua, "i"));
        // The upper bound can be drawn too. With even odds, 200 draws all but rule out that one of
        // three values is missed.
        Assert.Equal([1, 2, 3], Enumerable.Range(0, 200).Select(_ => whole.GetRandom()).Distinct().Order());
    }

    [Fact]
    public void Matrices_apply_to_rows()
    {
        var move = ZVMMatrix.MatrixIdentity(out _);
        (move._41, move._42, move._43) = (10, 20, 30);
        Assert.Equal<System.Numerics.Vector4>(new(11, 22, 33, 1), ZVMMatrix.Vec3Transform(out _, new(1, 2, 3), move));

        var turn = ZVMMatrix.MatrixRotationYawPitchRoll(out _, 0.3f, 0.5f, 0.7f);
        Assert.Equal(1, ZVMMatrix.MatrixDeterminant(turn), 0.0001f);
        // Scale, rotation and shift are mixed, and _44 is 2.1, so a shortcut that holds only for
        // pure rotations would fail here.
        var inverse = ZVMMatrix.MatrixInverse(out _, 0, turn * 2 + move * 0.1f);
        var product = ZVMMatrix.MatrixMultiply(out _, inverse, turn * 2 + move * 0.1f);
        // A matrix times its inverse is the identity: the diagonal adds up to 4 and the entries
        // beside it are zero.
        Assert.Equal(4, ZVMMatrix.MatrixTrace(product), 0.001f);
        Assert.Equal(0, product._12 + product._31 + product._43, 0.001f);
        // The inverse of a pure rotation is its transpose, so _12 must come back as _21.
        Assert.Equal(
            (turn._12, turn._23),
            (ZVMMatrix.MatrixInverse(out _, 0, turn)._21, ZVMMatrix.MatrixInverse(out _, 0, turn)._32),
            Near
        );
        // The zero matrix has determinant 0 and no inverse; that shows as a non-finite entry, not
        // as an exception.
        Assert.False(float.IsFinite(ZVMMatrix.MatrixInverse(out _, 0, default)._11));

        // From behind the origin, looking along z, the eye itself becomes the origin.
        var look = ZVMMatrix.MatrixLookAtLH(out _, new(0, 0, -5), default, new(0, 1, 0));
        Assert.Equal<System.Numerics.Vector4>(new(1, 0, 5, 1), ZVMMatrix.Vec3Transform(out _, new(1, 0, 0), look));
        ZVMMathf.RotateVector2(1, 0, 90, out var x, out var y);
        Assert.Equal((0f, 1f), (x, y), Near);

        static bool Near((float, float) a, (float, float) b) => a.Item1.IsNearlyEqual(b.Item1) && a.Item2.IsNearlyEqual(b.Item2);
    }

    [Fact]
    public void Curves_run_from_their_first_to_their_last_point()
    {
        ZVMVector3[] points = [new(0, 0, 0), new(1, 2, 0), new(2, 0, 0)];
        var quadratic = new ZVMQuadraticBezierCurve(points[0], points[1], points[2]);
        // The weights at 0.5 are 0.25, 0.5 and 0.25, so y is 0.5 * 2 = 1.
        Assert.Equal(new(1, 1, 0), quadratic.GetPosition(0.5f));
        var generic = new ZVMGenericBezierCurve(points);
        // 1.5 lies beyond the end, where the curve classes must still agree with each other.
        foreach (var t in (float[])[0, 0.25f, 0.5f, 1, 1.5f])
        {
            Assert.Equal(quadratic.GetPosition(t).y, generic.GetPosition(t).y, 0.0001f);
            Assert.Equal(quadratic.GetPosition(t).x, ZVMGenericBezierCurve.GetPosition(t, points).x, 0.0001f);
        }

        var cubic = new ZVMCubicBezierCurve(points[0], points[1], points[1], points[2]);
        Assert.Equal((points[0], points[2]), (cubic.GetPosition(0), cubic.GetPosition(1)));
        // Both middle points are (1, 2, 0) with weight 0.375 each, so y is 0.75 * 2 = 1.5.
        Assert.Equal(new(1, 1.5f, 0), cubic.GetPosition(0.5f));
    }
}
