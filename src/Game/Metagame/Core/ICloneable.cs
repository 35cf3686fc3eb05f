namespace Skyline.Metagame.Core;

/// <summary>Makes independent copies of itself.</summary>
public interface ICloneable<out T>
{
    T Clone();
}
