namespace Skyline.Configuration;

/// <summary>Finds configuration assets by their class.</summary>
public interface IConfigProviderService
{
    /// <summary>The asset of exactly this class, or null.</summary>
    T? Get<T>()
        where T : class;
}
