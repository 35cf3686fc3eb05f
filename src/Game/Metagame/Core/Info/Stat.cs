namespace Skyline.Metagame.Core.Info;

/// <summary>A named stat of a hero level or an enemy step.</summary>
public sealed class Stat(string name, float value = 0)
{
    public string Name { get; private set; } = name;

    public float Value { get; set; } = value;
}
