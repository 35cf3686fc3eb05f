using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Debugging;

/// <summary>What the developers' panel holds: options, the log, and text and lines over the game. The window draws it.</summary>
public sealed class DebugPanel : IDisposable
{
    private readonly Runtime _runtime;
    private readonly List<DebugOption> _options = [];
    private readonly List<DebugLine> _lines = [];
    private IGrouping<DebugCategory, DebugOption>[]? _categories;

    public DebugPanel(Runtime runtime)
    {
        _runtime = runtime;
        runtime.DebugPanel = this;
    }

    public event Action<bool>? VisibilityChanged;

    public bool IsVisible
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                VisibilityChanged?.Invoke(value);
            }
        }
    }

    /// <summary>Whether a small button in a corner offers the closed panel.</summary>
    public bool IsTriggerEnabled { get; set; } = true;

    /// <summary>Whether that button turns red at an error.</summary>
    public bool IsErrorNotificationEnabled { get; set; } = true;

    /// <summary>Shown over the game, also while the panel is closed.</summary>
    public string? OverlayText { get; set; }

    public DebugConsole Console { get; } = new();

    public IReadOnlyList<DebugLine> Lines => _lines;

    /// <summary>A sorted copy, so that an option may add and remove options while it is walked.</summary>
    public IReadOnlyList<IGrouping<DebugCategory, DebugOption>> Categories => _categories ??=
    [
        .. _options.GroupBy(static option => option.Category)
            .OrderBy(static group => group.Key.Order)
            .SelectMany(static group => group.OrderBy(static option => option.Order))
            .GroupBy(static option => option.Category),
    ];

    /// <summary>Adds every member of the object that is marked with <see cref="DebugOptionAttribute"/>.</summary>
    public void AddContainer(object container)
    {
        _options.AddRange(DebugOptionReader.Read(container));
        _categories = null;
    }

    public DebugOption Add(DebugOption option)
    {
        _options.Add(option);
        _categories = null;
        return option;
    }

    public void Remove(DebugOption? option)
    {
        _options.RemoveAll(known => known == option);
        _categories = null;
    }

    /// <param name="duration">In seconds; 0 shows the line for one frame.</param>
    public void DrawLine(Vector3 from, Vector3 to, Color color, float duration = 0f) =>
        _lines.Add(new DebugLine(from, to, color, _runtime.Clock.UnscaledTime + duration));

    public void Dispose()
    {
        Console.Dispose();
        _runtime.DebugPanel = null;
    }

    internal void RemoveExpiredLines()
    {
        var now = _runtime.Clock.UnscaledTime;
        _lines.RemoveAll(line => line.Until <= now);
    }
}
