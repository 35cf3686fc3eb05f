using Microsoft.Win32.SafeHandles;

namespace Skyline.Engine.Storage;

/// <summary>An asset that is read in pieces, from its file if it has one.</summary>
public sealed class AssetBytes
{
    private readonly byte[] _memory = [];
    private readonly SafeFileHandle? _file;
    private readonly int _start;

    public AssetBytes(byte[] memory) => (_memory, Length) = (memory, memory.Length);

    /// <summary>The asset is the file's end.</summary>
    internal AssetBytes(SafeFileHandle file, int start) =>
        (_file, _start, Length) = (file, start, (int)RandomAccess.GetLength(file) - start);

    public int Length { get; }

    /// <summary>Copies the bytes from a position on.</summary>
    public void Read(int position, Span<byte> into)
    {
        if (_file is null)
        {
            _memory.AsSpan(position, into.Length).CopyTo(into);
            return;
        }

        while (!into.IsEmpty)
        {
            var count = RandomAccess.Read(_file, into, _start + position);
            if (count == 0)
            {
                throw new EndOfStreamException("An asset's file has become shorter.");
            }

            position += count;
            into = into[count..];
        }
    }
}
