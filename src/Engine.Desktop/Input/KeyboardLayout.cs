using System.Buffers;
using System.Runtime.InteropServices;
using System.Text;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Input;

namespace Skyline.Engine.Desktop.Input;

/// <summary>
/// Finds out what the player's keyboard has printed on its letter keys. Not on macOS, where the graphics library keeps that to itself. Nor for
/// Russian, Greek and other layouts that have no Latin letter on the key D: their keyboards have the US ones printed beside their own.
/// </summary>
internal sealed unsafe partial class KeyboardLayout(Clock clock)
{
    /// <summary>Seconds. Layouts are switched at any moment, but asking the X server in every frame would cost time.</summary>
    private const double Interval = 0.5;

    /// <summary>The scan codes of the keys from A to Z.</summary>
    private static readonly byte[] Codes =
        [30, 48, 46, 32, 18, 33, 34, 35, 23, 36, 37, 38, 50, 49, 24, 25, 16, 19, 31, 20, 22, 47, 17, 45, 21, 44];

    private readonly IntPtr _display = X11Display.Current;
    private double _nextRead;

    public void Read(InputSystem input)
    {
        if (clock.SourceTime < _nextRead)
        {
            return;
        }

        _nextRead = clock.SourceTime + Interval;
        Span<char> labels = stackalloc char[Codes.Length];
        if (OperatingSystem.IsWindows())
        {
            ReadOnWindows(labels);
        }
        else if (_display == IntPtr.Zero || !TryReadOnX11(labels))
        {
            return;
        }

        if (!labels.SequenceEqual(input.KeyLabels))
        {
            input.KeyLabels = labels.ToString();
        }
    }

    private static void ReadOnWindows(Span<char> labels)
    {
        const uint toKey = 1;
        const uint toCharacter = 2;
        for (var i = 0; i < labels.Length; i++)
        {
            // A bit above the character marks dead keys.
            labels[i] = char.ToUpperInvariant((char)MapVirtualKey(MapVirtualKey(Codes[i], toKey), toCharacter));
        }

        if (!char.IsAsciiLetter(labels[Key.D - Key.A]))
        {
            labels.Clear();
        }
    }

    /// <summary>Takes the first Latin layout of those that the player switches between, if the current one isn't.</summary>
    private bool TryReadOnX11(Span<char> labels)
    {
        const uint coreKeyboard = 0x100;
        var state = stackalloc byte[32];
        if (GetState(_display, coreKeyboard, state) != 0)
        {
            return false;
        }

        foreach (var layout in (ReadOnlySpan<int>)[state[0], 0, 1, 2, 3])
        {
            if (char.IsAsciiLetter(Find(Codes[Key.D - Key.A], layout, isShifted: false)))
            {
                for (var i = 0; i < labels.Length; i++)
                {
                    var capital = Find(Codes[i], layout, isShifted: true);
                    labels[i] = char.IsUpper(capital) ? capital : Find(Codes[i], layout, isShifted: false);
                }

                break;
            }
        }

        return true;
    }

    private char Find(byte code, int layout, bool isShifted)
    {
        const int firstCode = 8;
        var symbol = FindSymbol(_display, (uint)code + firstCode, layout, isShifted ? 1 : 0);
        Span<byte> text = stackalloc byte[16];
        _ = Translate(_display, ref symbol, 0, text, text.Length, out _);
        return Rune.DecodeFromUtf8(text, out var character, out _) == OperationStatus.Done && character.IsBmp ? (char)character.Value : '\0';
    }

    [LibraryImport("user32", EntryPoint = "MapVirtualKeyW")]
    private static partial uint MapVirtualKey(uint code, uint kind);

    [LibraryImport("libX11.so.6", EntryPoint = "XkbGetState")]
    private static partial int GetState(IntPtr display, uint device, byte* state);

    [LibraryImport("libX11.so.6", EntryPoint = "XkbKeycodeToKeysym")]
    private static partial nuint FindSymbol(IntPtr display, uint code, int layout, int level);

    [LibraryImport("libX11.so.6", EntryPoint = "XkbTranslateKeySym")]
    private static partial int Translate(IntPtr display, ref nuint symbol, uint modifiers, Span<byte> text, int size, out int missing);
}
