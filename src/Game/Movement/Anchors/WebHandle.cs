using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Movement.Anchors;

/// <inheritdoc cref="IWebHandle"/>
/// <remarks>A sphere is anchored at its centre, any other shape at the surface point that the player looks at.</remarks>
public sealed class WebHandle : Component, IWebHandle
{
    private IWebHandlesProvider? _provider;
    private Collider? _collider;

    public WebHandleType Type { get; set; }

    public bool IsAvailableForZipping { get; init; } = true;

    public bool IsEnemy { get; init; }

    /// <summary>Whether <see cref="ExtraCompensation"/> counts.</summary>
    public bool HasExtraSettings { get; init; }

    /// <summary>Added to the anchor's distance from the player's aim; negative values attract the aim.</summary>
    public float ExtraCompensation { get; init; }

    public Vector3 Position => Object.Position;

    public bool IsFixed => SphereCollider is not null;

    public Collider? Collider => _collider ??= Object.Get<Collider>();

    internal float Compensation => HasExtraSettings ? ExtraCompensation : 0f;

    private SphereCollider? SphereCollider => Collider as SphereCollider;

    /// <summary>How far the anchor reaches around its middle; 0 for a surface.</summary>
    public float Radius => SphereCollider?.Radius ?? 0f;

    [Inject]
    public void Construct(IWebHandlesProvider? provider = null)
    {
        Type = IsEnemy ? WebHandleType.Enemy : Type;
        _provider = provider;
    }

    protected override void OnEnabled() => _provider?.Add(this);

    protected override void OnDisabled() => _provider?.Remove(this);
}
