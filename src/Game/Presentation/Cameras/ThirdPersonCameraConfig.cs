using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core;

namespace Skyline.Presentation.Cameras;

/// <inheritdoc cref="IThirdPersonCameraConfig"/>
public sealed class ThirdPersonCameraConfig(Orbit top, Orbit middle, Orbit bottom)
    : IThirdPersonCameraConfig, ICloneable<IThirdPersonCameraConfig>, IEquatable<IThirdPersonCameraConfig>
{
    private const string TopOrbitKey = "topOrbit";
    private const string MiddleOrbitKey = "middleOrbit";
    private const string BottomOrbitKey = "bottomOrbit";

    private Orbit _topOrbit = top;
    private Orbit _middleOrbit = middle;
    private Orbit _bottomOrbit = bottom;
    private Orbit[]? _cachedOrbits;

    /// <summary>Whether the player's own orbits are used and kept, for as long as the game is installed.</summary>
    public bool LoadConfigsFromPrefs { get; init; }

    public Orbit TopOrbit
    {
        get => Read(TopOrbitKey, _topOrbit);
        set => Write(0, TopOrbitKey, ref _topOrbit, value);
    }

    public Orbit MiddleOrbit
    {
        get => Read(MiddleOrbitKey, _middleOrbit);
        set => Write(1, MiddleOrbitKey, ref _middleOrbit, value);
    }

    public Orbit BottomOrbit
    {
        get => Read(BottomOrbitKey, _bottomOrbit);
        set => Write(2, BottomOrbitKey, ref _bottomOrbit, value);
    }

    public Orbit[] Orbits => _cachedOrbits ??= [TopOrbit, MiddleOrbit, BottomOrbit];

    private static Preferences Preferences => Runtime.Current.Preferences;

    public IThirdPersonCameraConfig Clone() => new ThirdPersonCameraConfig(_topOrbit, _middleOrbit, _bottomOrbit);

    public bool Equals(IThirdPersonCameraConfig? other) => other is not null
        && other.TopOrbit == _topOrbit && other.MiddleOrbit == _middleOrbit && other.BottomOrbit == _bottomOrbit;

    public override bool Equals(object? obj) => ReferenceEquals(this, obj) || (obj is ThirdPersonCameraConfig other && Equals(other));

    public override int GetHashCode() => HashCode.Combine(_topOrbit, _middleOrbit, _bottomOrbit);

    public override string ToString() =>
        $"top(h:{_topOrbit.Height} r:{_topOrbit.Radius}) mid(h:{_middleOrbit.Height} r:{_middleOrbit.Radius}) "
        + $"bot(h:{_bottomOrbit.Height} r:{_bottomOrbit.Radius})";

    private static string HeightOf(string key) => $"Camera{key}_height";

    private static string RadiusOf(string key) => $"Camera{key}_radius";

    private Orbit Read(string key, Orbit orbit) => LoadConfigsFromPrefs
        ? new Orbit(Preferences.GetFloat(HeightOf(key), orbit.Height), Preferences.GetFloat(RadiusOf(key), orbit.Radius))
        : orbit;

    private void Write(int index, string key, ref Orbit orbit, Orbit value)
    {
        var orbits = Orbits;
        if (LoadConfigsFromPrefs)
        {
            Preferences.SetProtected(HeightOf(key), value.Height);
            Preferences.SetProtected(RadiusOf(key), value.Radius);
        }
        else
        {
            orbit = value;
        }

        orbits[index] = value;
    }
}
