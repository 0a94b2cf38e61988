/*
 * Turns JSON trees into bytes and back. Both directions recurse over the nodes: a tag byte comes
 * first, then the text, number or flag, or a count and that many children. Writing and reading
 * must agree on tags, value types and order, since nothing else in the bytes marks where a node
 * ends.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Veltrane.Model;

/// <summary>The byte form of manifest trees: a tag, then the value. Their files are called ".json", but they hold no text.</summary>
public static class TaggedTree
{
    // Deeper trees are no manifests, and reading goes down one call for each level.
    const int MaxDepth = 64;

    /// <summary>
    /// These numbers are stored in the bytes, so changing one makes existing trees unreadable.
    /// </summary>
    enum Tag : byte
    {
        Array = 1,
        Object = 2,
        Text = 3,
        Number = 4,
        Null = 5,
        Flag = 6,
    }

    public static void Write(Stream stream, JsonNode? root)
    {
        // The stream stays open for the caller, who may write more after the tree.
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        Write(writer, root);
    }

    /// <summary>Reads one tree; what follows it is ignored. Damaged trees raise an exception.</summary>
    public static JsonNode? Read(Stream stream)
    {
        using var reader = new BinaryReader(stream, Encoding.UTF8, leaveOpen: true);
        return Read(reader, 0);
    }

    static void Write(BinaryWriter writer, JsonNode? node)
    {
        switch (node)
        {
            // JsonNode trees hold a JSON null as a null reference, so it must be caught before the
            // default case calls a method on it.
            case null:
                writer.Write((byte)Tag.Null);
                break;
            case JsonArray array:
                writer.Write((byte)Tag.Array);
                // The count takes four bytes, lowest first: [true, null] becomes 1, 2 0 0 0, 6 1,
                // 5.
                writer.Write(array.Count);
                foreach (var item in array)
                {
                    Write(writer, item);
                }

                break;
            case JsonObject record:
                writer.Write((byte)Tag.Object);
                writer.Write(record.Count);
                foreach (var (key, value) in record)
                {
                    writer.Write(key);
                    Write(writer, value);
                }

                break;
            default:
                WriteValue(writer, node.AsValue());
                break;
        }
    }

    static void WriteValue(BinaryWriter writer, JsonValue value)
    {
        if (value.TryGetValue(out string? text))
        {
            writer.Write((byte)Tag.Text);
            writer.Write(text);
        }
        else if (value.TryGetValue(out bool flag))
        {
            writer.Write((byte)Tag.Flag);
            writer.Write(flag);
        }
        else
        {
            writer.Write((byte)Tag.Number);
            // Numbers are stored as doubles, so whole numbers beyond 2^53 can lose their last
            // digits.
            writer.Write(value.GetValue<double>());
        }
    }

    static JsonNode? Read(BinaryReader reader, int depth)
    {
        // The root has depth 0, so a node at depth 64 still passes and one at 65 throws.
        if (depth > MaxDepth)
        {
            throw new InvalidDataException("The tree is too deep");
        }

        var tag = reader.ReadByte();
        return (Tag)tag switch
        {
            Tag.Array => ReadArray(reader, depth),
            Tag.Object => ReadObject(reader, depth),
            Tag.Text => reader.ReadString(),
            Tag.Number => reader.ReadDouble(),
            Tag.Null => null,
            Tag.Flag => reader.ReadBoolean(),
            _ => throw new InvalidDataException($"Error deserializing JSON. Unknown tag: {tag}"),
        };
    }

    static JsonArray ReadArray(BinaryReader reader, int depth)
    {
        var array = new JsonArray();
        // The array grows as items arrive, so a count larger than the data ends in an
        // end-of-stream exception, not a huge allocation.
        for (var left = ReadCount(reader); left > 0; left--)
        {
            array.Add(Read(reader, depth + 1));
        }

        return array;
    }

    static JsonObject ReadObject(BinaryReader reader, int depth)
    {
        var record = new JsonObject();
        for (var left = ReadCount(reader); left > 0; left--)
        {
            // Arguments are evaluated from left to right, so the key is read before its value, as
            // Write stores them. A duplicate key makes Add throw.
            record.Add(reader.ReadString(), Read(reader, depth + 1));
        }

        return record;
    }

    /// <summary>
    /// Zero is valid and gives an empty array or object.
    /// </summary>
    static int ReadCount(BinaryReader reader) =>
        reader.ReadInt32() is >= 0 and var count ? count : throw new InvalidDataException("A count is negative");
}
