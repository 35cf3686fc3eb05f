using Microsoft.Win32.SafeHandles;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>An asset that is read in pieces, from its file if it has one.</summary>
public sealed class AssetBytes
{
    private readonly byte[] _memory = [];
    private readonly SafeFileHandle? _file;
    private readonly int _start;
    private bool _hasFailed;

    public AssetBytes(byte[] memory)
    {
        _memory = memory;
        Length = memory.Length;
    }

    /// <summary>The asset is the file's end.</summary>
    internal AssetBytes(SafeFileHandle file, int start)
    {
        _file = file;
        _start = start;
        Length = (int)RandomAccess.GetLength(file) - start;
    }

    public int Length { get; }

    /// <summary>Copies the bytes from a position on; zeros if the file has become unreadable.</summary>
    public void Read(int position, Span<byte> into)
    {
        if (_file is null)
        {
            _memory.AsSpan(position, into.Length).CopyTo(into);
            return;
        }

        try
        {
            ReadFile(_file, _start + position, into);
        }
        catch (IOException error)
        {
            into.Clear();
            if (!_hasFailed)
            {
                _hasFailed = true;
                Log.Error("A cached asset can't be read any more", error);
            }
        }
    }

    private static void ReadFile(SafeFileHandle file, long position, Span<byte> into)
    {
        while (!into.IsEmpty)
        {
            var count = RandomAccess.Read(file, into, position);
            if (count == 0)
            {
                throw new EndOfStreamException("Its file has become shorter.");
            }

            position += count;
            into = into[count..];
        }
    }
}
