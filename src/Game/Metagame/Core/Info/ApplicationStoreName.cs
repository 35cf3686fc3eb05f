namespace Skyline.Metagame.Core.Info;

/// <summary>The store from which the application was installed.</summary>
public enum ApplicationStoreName
{
    StoreA = 0,
    StoreB = 1,
}
