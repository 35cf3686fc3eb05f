namespace Skyline.Engine.Physics;

/// <summary>Names of the 32 layers and their collision matrix, which can change at runtime.</summary>
public sealed class LayerTable
{
    public const int Count = 32;

    private readonly string[] _names = new string[Count];
    private readonly uint[] _collisionMasks = new uint[Count];

    public LayerTable() => Array.Fill(_collisionMasks, uint.MaxValue);

    internal event Action<int, int>? CollisionChanged;

    /// <summary>Names the layers in order; names must be unique.</summary>
    public void SetNames(params ReadOnlySpan<string> names)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(names.Length, Count, nameof(names));
        names.CopyTo(_names);
    }

    /// <summary>The number of a named layer.</summary>
    public int this[string name]
    {
        get
        {
            var layer = Array.IndexOf(_names, name);
            return layer >= 0 ? layer : throw new ArgumentException($"There is no layer named '{name}'.");
        }
    }

    /// <summary>The mask of several named layers.</summary>
    public LayerMask MaskOf(params ReadOnlySpan<string> names)
    {
        var mask = LayerMask.None;
        foreach (var name in names)
        {
            mask |= LayerMask.Of(this[name]);
        }

        return mask;
    }

    public bool CanCollide(int a, int b) => (_collisionMasks[a] >> b & 1u) != 0u;

    /// <summary>Enables or disables collision between two layers, for bodies, triggers and character controllers.</summary>
    public void SetCollision(int a, int b, bool areTouching)
    {
        if (CanCollide(a, b) == areTouching)
        {
            return;
        }

        _collisionMasks[a] ^= 1u << b;
        if (a != b)
        {
            _collisionMasks[b] ^= 1u << a;
        }

        CollisionChanged?.Invoke(a, b);
    }
}
