namespace Skyline.Storage;

/// <summary>Serializes the game's documents.</summary>
public interface IDataSerializer
{
    T Deserialize<T>(string data);

    object Deserialize(string data, Type type);

    string Serialize(object obj);
}
