using Skyline.Services.Audio;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a sound.</summary>
public sealed class SoundSharedVariable(SoundKey? value = null) : GenericSharedVariable<SoundKey?>(value)
{
    public static implicit operator SoundSharedVariable(SoundKey value) => new(value);
}
