using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop.Input;

/// <summary>
/// Corrects the movement of a captured pointer whose device reports positions, as those of remote desktops, virtual machines and graphics
/// tablets do. On X11 the graphics library adds up such positions as if they were steps.
/// </summary>
internal sealed unsafe partial class AbsolutePointer
{
    private const string Library = "libXi.so.6";

    /// <summary>How far the pointer may get from the middle of the window, as a part of its size.</summary>
    private const float Range = 0.4f;

    private static readonly Vector2 Unknown = new(float.NaN);

    private readonly IntPtr _display = X11Display.Current;
    private readonly int _pointer;
    private Vector2 _position = Unknown;
    private Vector2 _middle = Unknown;
    private bool _isAbsolute;

    public AbsolutePointer()
    {
        if (_display != IntPtr.Zero && NativeLibrary.TryLoad(Library, out _))
        {
            _ = GetClientPointer(_display, 0, out _pointer);
        }
    }

    private enum Device
    {
        /// <summary>Has a wheel, and reports steps.</summary>
        Mouse,

        /// <summary>Says that it reports positions.</summary>
        Absolute,

        /// <summary>
        /// Made by the X server for remote desktops and scripts. Turns the wheel by pressing buttons, and says that it reports steps, but may
        /// report either.
        /// </summary>
        Virtual,
    }

    /// <summary>To be called when anything else has moved the pointer: the next position tells nothing about how far the player moved it.</summary>
    public void Reset()
    {
        _position = _middle = Unknown;
        _isAbsolute = false;
    }

    public Vector2 Correct(Vector2 movement)
    {
        if (_pointer == 0 || movement == Vector2.Zero)
        {
            return movement;
        }

        var device = FindDevice();
        if (device == Device.Mouse)
        {
            Reset();
            return movement;
        }

        var position = X11Display.FindPointer(_display, out _);
        if (position == _middle)
        {
            return Vector2.Zero;
        }

        var step = position - _position;
        var wasAbsolute = _isAbsolute;
        var corner = Raylib.GetWindowPosition();
        _position = position;
        _isAbsolute = device == Device.Absolute || (movement != step && (wasAbsolute || IsPosition(movement, corner)));
        if (!_isAbsolute)
        {
            return movement;
        }

        // The library's sum would soon grow so large that it rounds the steps of a mouse.
        Raylib.SetMousePosition(0, 0);
        var stepFromMiddle = position - _middle;
        KeepFromEdge(corner);
        return !wasAbsolute ? Vector2.Zero : stepFromMiddle.Length() < step.Length() / 4f ? stepFromMiddle : step;
    }

    /// <summary>
    /// A step leads on from where the pointer was in the window, so it is shorter than the way from the window's corner. Most of that way will
    /// do, as the pointer may have moved on since.
    /// </summary>
    private bool IsPosition(Vector2 movement, Vector2 corner)
    {
        var way = (_position - Vector2.Max(corner, Vector2.Zero)) * 0.9f;
        return movement.X >= way.X && movement.Y >= way.Y;
    }

    /// <summary>
    /// Puts the pointer back into the middle before the window's edge stops it. Some remote desktops take the player's own pointer along, so
    /// that he can look around without end; the others go on from where it was.
    /// </summary>
    private void KeepFromEdge(Vector2 corner)
    {
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var middle = corner + size / 2f;
        var offset = Vector2.Abs(_position - middle) / size;
        _middle = Unknown;
        if (Math.Max(offset.X, offset.Y) > Range)
        {
            _middle = new Vector2((int)middle.X, (int)middle.Y);
            X11Display.MovePointer(_display, _middle);
        }
    }

    /// <summary>Asks for the device that moved the pointer last.</summary>
    private Device FindDevice()
    {
        const int classCountField = 7;
        const int classesField = 4;
        const int axisClass = 2;
        const int scrollClass = 3;
        const int numberField = 2;
        const int modeField = 13;
        var device = QueryDevice(_display, _pointer, out _);
        if (device is null)
        {
            return Device.Mouse;
        }

        var (scrolls, isAbsolute) = (false, false);
        for (var i = 0; i < ((int*)device)[classCountField]; i++)
        {
            var info = ((int**)device[classesField])[i];
            scrolls |= info[0] == scrollClass;
            isAbsolute |= info[0] == axisClass && info[numberField] == 0 && info[modeField] != 0;
        }

        FreeDeviceInfo(device);
        return isAbsolute ? Device.Absolute : scrolls ? Device.Mouse : Device.Virtual;
    }

    [LibraryImport(Library, EntryPoint = "XIGetClientPointer")]
    private static partial int GetClientPointer(IntPtr display, nuint window, out int device);

    [LibraryImport(Library, EntryPoint = "XIQueryDevice")]
    private static partial IntPtr* QueryDevice(IntPtr display, int device, out int count);

    [LibraryImport(Library, EntryPoint = "XIFreeDeviceInfo")]
    private static partial void FreeDeviceInfo(IntPtr* device);
}
