using System.Buffers.Binary;
using System.Text;

namespace Skyline.Engine.Ui.Typography;

/// <summary>A big-endian view of part of a font file.</summary>
internal readonly struct FontData(ReadOnlyMemory<byte> bytes)
{
    public int Length => bytes.Length;

    public bool IsEmpty => bytes.IsEmpty;

    public FontData From(int offset) => new(bytes[offset..]);

    public FontData Slice(int offset, int length) => new(bytes.Slice(offset, length));

    public byte Byte(int offset) => bytes.Span[offset];

    public sbyte SignedByte(int offset) => (sbyte)bytes.Span[offset];

    public ushort UShort(int offset) => BinaryPrimitives.ReadUInt16BigEndian(bytes.Span[offset..]);

    public short Short(int offset) => BinaryPrimitives.ReadInt16BigEndian(bytes.Span[offset..]);

    public int Int(int offset) => BinaryPrimitives.ReadInt32BigEndian(bytes.Span[offset..]);

    public string Tag(int offset) => Encoding.ASCII.GetString(bytes.Span.Slice(offset, 4));
}
