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
    private const float Range = 0.3f;

    private readonly IntPtr _display = X11Display.Current;
    private readonly int _pointer;
    private Track _track = new();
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
        _track = new Track();
        _isAbsolute = false;
    }

    /// <summary>Follows the pointer through the pending events, without removing them.</summary>
    public void Peek()
    {
        if (_pointer != 0)
        {
            fixed (Track* track = &_track)
            {
                X11Display.PeekEvents(_display, &ReadMove, track);
            }
        }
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

        var way = _track.Way;
        var wasAbsolute = _isAbsolute;
        var corner = Raylib.GetWindowPosition();
        _track.Way = Vector2.Zero;
        _isAbsolute = device == Device.Absolute || (movement != way && (wasAbsolute || IsPosition(movement, corner)));
        if (!_isAbsolute)
        {
            return movement;
        }

        // The library's sum would soon grow so large that it rounds the steps of a mouse.
        Raylib.SetMousePosition(0, 0);
        KeepFromEdge(corner);
        return wasAbsolute ? way : Vector2.Zero;
    }

    /// <summary>
    /// A step leads on from where the pointer was in the window, so it is shorter than the way from the window's corner. Most of that way will
    /// do, as the pointer may have moved on since.
    /// </summary>
    private bool IsPosition(Vector2 movement, Vector2 corner)
    {
        var way = (_track.Position - Vector2.Max(corner, Vector2.Zero)) * 0.9f;
        return movement.X >= way.X && movement.Y >= way.Y;
    }

    /// <summary>
    /// Puts the pointer to the other side before the window's edge stops it. Some remote desktops take the player's own pointer along, so that
    /// he can look around without end; the others go on from where it was.
    /// </summary>
    private void KeepFromEdge(Vector2 corner)
    {
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var middle = corner + size / 2f;
        var offset = _track.Position - middle;
        var part = Vector2.Abs(offset) / size;
        // A second time would take back how far the player's pointer has moved since it was taken along.
        if (Math.Max(part.X, part.Y) > Range && !_track.IsMoved)
        {
            X11Display.MovePointer(_display, _track.MoveTo(middle - offset / 2f));
        }
    }

    [UnmanagedCallersOnly]
    private static int ReadMove(IntPtr display, uint* waiting, void* track)
    {
        const int pointerMoved = 6;
        const int positionField = 18;
        if (waiting[0] == pointerMoved)
        {
            ((Track*)track)->Follow(new Vector2((int)waiting[positionField], (int)waiting[positionField + 1]));
        }

        return 0;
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

    /// <summary>The pointer's way over the desktop, without the jumps that are not the player's.</summary>
    private struct Track()
    {
        private static readonly Vector2 Unknown = new(float.NaN);

        private Vector2 _origin = Unknown;
        private Vector2 _target = Unknown;
        private bool _hasArrived;

        public Vector2 Position { get; private set; } = Unknown;

        public Vector2 Way { get; set; }

        /// <summary>Whether the pointer was put elsewhere, and the player's own may still follow.</summary>
        public readonly bool IsMoved => !float.IsNaN(_target.X);

        public Vector2 MoveTo(Vector2 target)
        {
            _origin = Position;
            _target = new Vector2((int)target.X, (int)target.Y);
            _hasArrived = false;
            return _target;
        }

        public void Follow(Vector2 position)
        {
            if (position == _target && !_hasArrived)
            {
                _hasArrived = true;
                return;
            }

            var step = position - Position;
            var stepFromTarget = position - _target;
            // Positions from before the player's pointer was taken along may still arrive, so only a jump towards the target tells of it.
            if (stepFromTarget.Length() < step.Length() / 2f)
            {
                step = stepFromTarget;
                _target = Unknown;
            }
            else if (stepFromTarget.Length() < Vector2.Distance(position, _origin))
            {
                _target = Unknown;
            }

            Position = position;
            Way += step;
        }
    }
}
