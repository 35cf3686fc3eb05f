namespace Skyline.App.Storage;

/// <summary>Turns the game's documents into text and back.</summary>
public interface IDataSerializer
{
    T Deserialize<T>(string data);

    object Deserialize(string data, Type type);

    string Serialize(object obj);
}
