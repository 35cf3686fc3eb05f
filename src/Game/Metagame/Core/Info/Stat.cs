namespace Skyline.Metagame.Core.Info;

/// <summary>A named number of a hero's level or an enemy's step.</summary>
public sealed class Stat(string name, float value = 0)
{
    public string Name { get; private set; } = name;

    public float Value { get; set; } = value;
}
